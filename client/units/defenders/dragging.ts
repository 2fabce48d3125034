/** The player's finger on a general: a tap opens its window, a drag moves it to another seat. */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { Component, distance, type Point, type Touch, touch as finger } from '#engine';
import { featureServices } from '#shared/featureServices';
import type { Cell, General } from '../unit.ts';
import type { Genneral } from './genneral.ts';

/** A press that is held this long opens the swap layer without a move. */
const HOLD_SECONDS = 2;
const TAP_REACH = 1;
const ABOVE_THE_OTHERS = 100;
/** Up to this step of the tutorial, generals stay where they are. */
const LAST_STEP_WITHOUT_DRAGGING = 23;

const mayDrag = ({ guideNum } = g_DataMgr.pinfo) => guideNum === -1 || guideNum > LAST_STEP_WITHOUT_DRAGGING;

export class Dragging extends Component {
  /** Where the present press began, if this general owns it. */
  private _startPos: Point | undefined = undefined;
  /** What the general would be dropped on. */
  private _collior: Cell | General | undefined = undefined;

  constructor(private readonly general: Genneral) {
    super();
  }

  override onAttach(): void {
    this.node.on('touchstart', this.onTouchStart, this);
    this.node.on('touchmove', this.onTouchMove, this);
    this.node.on('touchend', (touch) => this.onTouchEnd(touch), this);
    // A press that is broken off where it began, as by another finger, is no tap.
    this.node.on('touchcancel', (touch) => this.onTouchEnd(touch, distance(touch, touch.start) > 0), this);
  }

  /** A general that goes while it is pressed gives the field back: nothing else would end the press. */
  override onDestroy(): void {
    const { field } = this.general;
    if (!this._startPos) return;
    field.moveGenneral = false;
    if (field.swapLayerOpen) field.setChangeNode(false);
  }

  private onTouchStart(touch: Touch): void {
    const { field } = this.general;
    if (field.moveGenneral) return;
    this.setPressed(true);
    field.setSjSkill();
    this._startPos = { x: touch.x, y: touch.y };
    this._collior = undefined;
    this.scheduleOnce(this.lift, HOLD_SECONDS);
  }

  private onTouchMove(touch: Touch): void {
    const { general, node } = this;
    const { field } = general;
    if (!this._startPos || !mayDrag()) return;
    if (!field.swapLayerOpen) this.lift();
    if (node.parent) node.position = node.parent.toLocal(touch);
    this._collior = field.checkTDcollior(general);
    field.updateTDchange(this._collior, general._ID);
  }

  private onTouchEnd(touch: Touch, mayTap = true): void {
    const { general, node, _startPos, _collior } = this;
    const { field } = general;
    if (!_startPos) return;
    this._startPos = undefined;
    this.setPressed(false);
    this.unschedule(this.lift);
    field.setChangeNode(false);
    node.zIndex = 0;

    const seat = _collior?.side === 'general' ? _collior._roadTarget : _collior;
    const dropped = seat !== undefined && field.dropGeneral(general, seat);
    if (!dropped) {
      node.position = general._roadTarget.node.position;
      general.setAuraBuff();
    }
    const isFixed = !mayDrag();
    const guided = controllers.g_UIControl?.generalReleased(dropped || isFixed);
    // While nothing can be dragged, a finger that wobbles has tapped all the same.
    const tapped = mayTap && (isFixed || distance(touch, _startPos) <= TAP_REACH);
    if (!dropped && !guided && tapped) featureServices.openGeneral?.(general._ID);
  }

  private lift(): void {
    this.unschedule(this.lift);
    finger.lift();
    this.general.field.setChangeNode(true);
    this.node.zIndex = ABOVE_THE_OTHERS;
  }

  private setPressed(pressed: boolean): void {
    const { general } = this;
    general.field.moveGenneral = general._isTouched = pressed;
    general.nodes.dartPar.active = !pressed;
  }
}
