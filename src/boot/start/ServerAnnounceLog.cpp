/*
 * Fetches the announcements as XML, keeps those for this site and stacks them as cards. Init
 * starts the download and InitWithData takes notices already at hand; both end in DisplayAnnounce,
 * which rebuilds the column from mData. Closing, by the player or because no card was made,
 * removes the cards and raises EvtOnUiClosed.
 */
#include "boot/start/ServerAnnounceLog.h"

#include "boot/start/AgreementManager.h"
#include "boot/start/ServerConfig.h"
#include "channels/aggregation/YiJieChannelId.h"
#include "engine/lang/Random.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/web/WebRequest.h"
#include "net/requests/AssetsHelper.h"
#include "social/profile/AnnounceLog.h"
#include "ui/display/MeizuUiAdapter.h"
#include "ui/windows/QuvUIUtility.h"

using AnnounceData = ServerAnnounceLog::AnnounceData;
using NoticeData = ServerAnnounceLog::NoticeData;

DESCRIBE(ServerAnnounceLog, Component) {
  PARTS(LogNum, AnnouncePrefab, AnnounceParent);
  HANDLERS(OnClickClose, Hide);
}

// Only the notices are taken from the parsed object, so fields that a derived type adds, such as
// isNew, keep their values.
void ServerAnnounceLog_AnnounceData::read(const std::string& xml) {
  notices = QuvUIUtility::MonoXmlToObject<AnnounceData>(xml)->notices;
}

static std::shared_ptr<AnnounceData> StandardNotice() {
  const auto data = std::make_shared<AnnounceData>();
  data->notices = std::make_shared<std::vector<NoticeData>>(1);
  NoticeData& notice = data->notices->front();
  // Carries the running site's own id so that it passes the filter in DisplayAnnounce.
  notice.site_id_i = ServerConfig::IntSiteID();
  notice.title_s = "健康游戏公告";
  notice.text_s =
      "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防上当受骗。\n"
      "适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。";
  return data;
}

void ServerAnnounceLog::Init() {
  Open();
  const ServerConfig* const config = AssetsHelper::Instance()->SvConfig();
  // The changing number makes each address differ, so a cache on the way is unlikely to answer
  // with an old copy.
  run(AsyncLoadAnnounce(
      fmt::format("{}?ver={}", config ? config->announceUrl : "", Random::between(100, 9999))));
  // The test for an existing adapter keeps a second Init from adding another.
  if (ServerConfig::ChannelId() == YiJieChannelId::MeiZu && !node().get<QuvUI::MeizuUiAdapter>()) {
    node().add<QuvUI::MeizuUiAdapter>();
  }
}

void ServerAnnounceLog::InitWithData(const std::shared_ptr<AnnounceData>& data) {
  Open();
  mData = data;
  DisplayAnnounce();
}

// The address is taken by value because the routine still needs it after the wait, when the
// caller's string may be gone.
Routine ServerAnnounceLog::AsyncLoadAnnounce(std::string url) {
  const auto web = WebRequest::get(url);
  web->timeout = ServerConfig::StartTimeout;
  web->send();
  co_await web->finished();
  if (web->failed()) {
    Log::warning("no announcements from \"{}\": {}", url, web->error());
  } else {
    // Parsed into a fresh object and stored only when that succeeds, so broken XML leaves the
    // earlier notices alone.
    const auto read = std::make_shared<AnnounceData>();
    try {
      read->read(web->text());
      mData = read;
    } catch (const std::exception& error) {
      Log::warning("these announcements cannot be shown: {} ({:?})", error.what(),
                   text::cut(web->text(), 0, 40));
    }
  }
  // The built-in notice steps in only when nothing was loaded before; otherwise a failed download
  // shows the earlier notices again.
  if (!mData) mData = StandardNotice();
  *AgreementManager::sCachedAnnounce = mData;
  DisplayAnnounce();
}

void ServerAnnounceLog::DisplayAnnounce() {
  ClearAnnounces();
  if (!mData || !mData->notices) return;
  float y = 210;
  for (const NoticeData& notice : *mData->notices) {
    const bool here = notice.site_id_i == -1 || notice.site_id_i == ServerConfig::IntSiteID();
    // Notices for other sites do not use up the limit, since only cards already made are counted.
    if (!here || static_cast<int>(announceList.size()) >= LogNum) continue;
    Node* const made = Node::instantiate(AnnouncePrefab, AnnounceParent);
    auto* const card = made->get<AnnounceCardUI>();
    made->active(true);
    made->localScale({1, 1, 1});
    card->InitAnnounce(notice.title_s, notice.text_s);
    made->localPosition({0, y, -1});
    // The height is read after the text is in. The first card sits at 210; if it is 100 high, the
    // next goes to 104.
    y -= card->Height + 6;
    announceList.push_back(card);
  }
  if (announceList.empty()) OnClickClose();
}

void ServerAnnounceLog::ClearAnnounces() {
  // The list is emptied before the cards are destroyed, so it never holds one that is going away.
  for (const Ref<AnnounceCardUI>& card : std::exchange(announceList, {})) {
    if (card) card->node().destroy();
  }
}

void ServerAnnounceLog::OnClickClose() {
  Close();
  ClearAnnounces();
  // Raised last, so listeners find the page hidden and its cards cleared.
  EvtOnUiClosed(0);
}

void ServerAnnounceLog::Hide() { OnClickClose(); }

void ServerAnnounceLog::Open() { node().active(true); }

void ServerAnnounceLog::Close() { node().active(false); }

// Clears the cards without raising the event, as nobody has closed the page.
void ServerAnnounceLog::onDestroy() { ClearAnnounces(); }

DESCRIBE(ServerAnnounceLog::NoticeData) {
  FIELDS(id_i, title_s, text_s, date_s, site_id_i, isnew_i);
}

DESCRIBE(ServerAnnounceLog::AnnounceData) { FIELDS(notices); }
