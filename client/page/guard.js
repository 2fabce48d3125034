/* Says why the game doesn't come. Written in the oldest way, because browsers must run it that can't run the game. */
(function() {
  function say(text, canRetry) {
    var link = document.querySelector('#notice a');
    document.querySelector('#notice p').textContent = text;
    link.textContent = '重试';
    link.hidden = !canRetry;
  }

  function refuse() {
    say('这个浏览器版本太旧，请更新系统或换一个浏览器。', false);
  }

  window.addEventListener('error', function(event) {
    if (event.target && event.target.tagName === 'SCRIPT') say('资源加载失败，请检查网络。', true);
    // A word that the browser doesn't know keeps the whole script from running.
    else if (/SyntaxError/.test(event.message)) refuse();
  }, true);

  // The newest function that the game calls. Without it the game would start, and fail later.
  if (![].toSorted) {
    refuse();
    window.stop();
  }
})();
