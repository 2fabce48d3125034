/* Says why the game doesn't come. Written in the oldest way, because browsers must run it that can't run the game. */
(function() {
  function say(text, canRetry) {
    var link = document.querySelector('#notice a');
    document.querySelector('#notice p').textContent = text;
    link.textContent = '重试';
    link.hidden = !canRetry;
  }

  // The newest function that the game calls and doesn't bring along. Without it the game would start, and fail later.
  if (!Object.hasOwn) {
    say('这个浏览器版本太旧，请更新系统或换一个浏览器。', false);
    window.stop();
    return;
  }

  window.addEventListener('error', function(event) {
    var isMissing = event.target && event.target.tagName === 'SCRIPT';
    // A browser that has the function above knows every word of the game, so a script that it can't read is damaged.
    if (isMissing || /SyntaxError/.test(event.message)) say('资源加载失败，请检查网络。', true);
  }, true);
})();
