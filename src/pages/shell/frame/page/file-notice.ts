/**
 * Opened straight from the file system, a browser blocks frames, models and data, and the page would stand there half
 * empty. The notice says so and how to start the site. It runs in the head, before anything else can fail.
 */
export const fileNotice = `<script>
if (location.protocol === "file:") addEventListener("DOMContentLoaded", function () {
  var page = decodeURIComponent(location.pathname.split("/").pop() || "index.html").replace(/[<&]/g, "");
  var notice = document.createElement("div");
  notice.setAttribute("role", "alert");
  notice.style.cssText = "position:fixed;inset:0;z-index:999999;display:grid;place-items:center;padding:24px;overflow:auto;background:#050403;color:#e3c583;font:17px/32px serif";
  notice.innerHTML = '<div style="max-width:620px;padding:32px;border:1px solid #c8ab62">' +
    '<p style="letter-spacing:.16em">LOCAL PREVIEW</p><h2 style="font-size:30px;line-height:48px">请用本地服务器打开</h2>' +
    '<p>当前是直接双击 <code>' + page + '</code> 的 <b>file://</b> 模式，浏览器会拦截 iframe、模型与每日运势数据，所以内容、3D、证书会是空的。</p>' +
    '<p>请关闭本页，在项目根目录启动本地预览：</p>' +
    '<p><code>npm start</code>，然后打开 <code>http://127.0.0.1:4180/</code></p></div>';
  document.body.append(notice);
});
</script>`;
