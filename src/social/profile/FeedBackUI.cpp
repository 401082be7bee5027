/*
 * Sends the player's messages to the support and lists earlier reports with their answers, on two
 * pages of which one is active at a time. Enabling the window or opening the history asks for the
 * reports; the answer arrives in snsReceived, and ShowReports rebuilds the rows from the list kept
 * by PlayerManager. Row i stands for report i, so a click on a FeedBackInfo only passes its index
 * to FeedbackInfoClick. The message box also accepts commands for the program, which are answered
 * in place and not sent.
 */
#include "social/profile/FeedBackUI.h"

#include "api/messages/SendReportEvent.h"
#include "devtools/consoles/CSysTools.h"
#include "devtools/consoles/ZVMobileConsole.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/TextInput.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/SaveDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "social/profile/FeedbackData.h"

using Conf::LangMappingKeys;

// Returns the shared list itself, not a copy, so a report marked as read stays marked for the
// other users of the list.
static auto& reports() { return PlayerManager::instance()->feedbackDataList; }

DESCRIBE(FeedBackInfo, Component) {
  PARTS(titleLabel, newLabel);
  HANDLERS(OnSelectClick);
}

void FeedBackInfo::InitTitle(int index, const std::string& title, bool isRead, bool isDealed,
                             Node* parent) {
  titleIndex = index;
  mTitle = title;
  parentObject = parent;
  titleLabel->text(title);
  // The mark is for news: an answer that hasn't been read. A report still waiting shows none.
  newLabel->node().active(isDealed && !isRead);
}

void FeedBackInfo::ChangeTextColor(bool isSelect) {
  // mTitle holds the text without colour tags, so switching back and forth doesn't pile them up.
  titleLabel->text(isSelect ? mTitle : "[777777]" + mTitle + "[-]");
}

void FeedBackInfo::OnSelectClick() {
  newLabel->node().active(false);
  // Without a parent, or with one that has no FeedBackUI, a click just hides the mark.
  if (auto* const window = parentObject ? parentObject->get<FeedBackUI>() : nullptr) {
    window->FeedbackInfoClick(titleIndex);
  }
}

DESCRIBE(FeedBackUI, Component) {
  PARTS(CommitFeedBack, HistoryFeedBack, inputName, inputContext, popupList, displayContext,
        displayDealResult, displayTime, unReadNum, newLogo, pfbInfo, HistoryParent, goGdbRoot);
  HANDLERS(OnClickClose, OnClickBack, OnClickHistory, OnClickSubmit, OnSelectionChange,
           OnClearInput, OnUpArrow, OnDownArrow, OnLogClick);
}

void FeedBackUI::onStart() {
  // Paired with removeListener in onDestroy(), so the proxy doesn't keep calling a destroyed
  // window.
  ZVSnsProxy::Instance()->addListener({this, &FeedBackUI::snsReceived});
  OnClickBack();
  popupList->index(0);
  // Comes after OnClickBack(), which may have shown the mark; it stays hidden until the next
  // ShowUnread().
  newLogo->active(false);
  QuvLua::QelCsProxy::Instance()->AddLuaUiFxied(this);
}

// Keeps the order of popupList, because a position in this list serves as the report's type
// number.
std::vector<std::string> FeedBackUI::ReportType() const {
  std::vector<std::string> kinds;
  for (const std::string& key : popupList->items) kinds.push_back(LangMappingKeys::GetString(key));
  return kinds;
}

void FeedBackUI::onEnable() {
  const std::string name = player().GetNickName();
  // Without a nickname, whatever is already in the field stays.
  if (!name.empty()) inputName->text(name);
  SnsGlobal::instance()->GetReports();
}

void FeedBackUI::ShowUnread() {
  const int unread = SnsGlobal::instance()->GetUnreadReportNum();
  newLogo->active(unread > 0);
  unReadNum->text(std::to_string(unread));
}

void FeedBackUI::ShowReports() {
  ShowUnread();
  // The old rows go before new ones are made, and listInfo starts empty, so its indexes match the
  // reports again.
  for (const Ref<FeedBackInfo>& row : std::exchange(listInfo, {})) {
    if (row) row->node().destroyNow();
  }
  constexpr float height = 40;
  for (int i = 0; i < std::ssize(reports()); ++i) {
    const FeedbackData& report = *reports()[i];
    auto* const row = Node::instantiate(pfbInfo.get(), HistoryParent.get());
    row->node().active(true);
    // Rows hang downwards, 40 apart: the third one, i = 2, lies at y = -80.
    row->node().localPosition({0, -height * static_cast<float>(i), 0});
    const std::string sent = QELUtility::ConvertUnixTimestamp(report.TimeStamp, "yyyy-MM-dd") +
                             "   " + QELUtility::ConvertUnixTimestamp(report.TimeStamp, "HH:mm");
    // The window's own node is handed over, since the row looks there for the FeedBackUI to
    // notify.
    row->InitTitle(i, sent, report.isRead, report.isDealed, &node());
    listInfo.push_back(row);
  }
  // Opens the first report at once, which also marks it as read if it has been answered.
  if (!reports().empty()) return FeedbackInfoClick(0);
  displayContext->text(LangMappingKeys::MSG_NOFEEDBACK());
  displayDealResult->text("");
  displayTime->text("");
}

void FeedBackUI::Scroll(float up) {
  Node& text = inputContext->label->node();
  text.localPosition(text.localPosition() + Vec3{0, up, 0});
}

void FeedBackUI::onDestroy() {
  if (ZVSnsProxy* const proxy = ZVSnsProxy::Instance()) {
    proxy->removeListener({this, &FeedBackUI::snsReceived});
  }
}

bool FeedBackUI::snsReceived(const std::shared_ptr<ZVSnsEvent>& request) {
  if (std::dynamic_pointer_cast<SendReportEvent>(request)) {
    const bool taken = request->CodeErr() == 0;
    // Emptied only on success, so a message that failed to go out can be submitted again.
    if (taken) inputContext->text("");
    if (taken) tellPlayer(LangMappingKeys::MSG_FINISHFEEDBACK());
    if (!taken) SnsGlobal::instance()->PopupUnkowError(request->CodeErr());
  } else if (std::dynamic_pointer_cast<GetReportsEvent>(request)) {
    ShowReports();
  }
  return true;
}

void FeedBackUI::FeedbackInfoClick(int titleIndex) {
  // A row's index may no longer fit the shared list, so an index outside it is ignored.
  if (titleIndex < 0 || titleIndex >= std::ssize(reports())) return;
  FeedbackData& report = *reports()[titleIndex];
  displayContext->text(report.ShowReason());
  if (report.isDealed) {
    displayDealResult->text("[00FF00]" + report.dealResult + "[-]");
    // Marked first, then saved, then counted, so that both later steps see the new state. Reports
    // without an answer stay unread.
    report.isRead = true;
    if (const Ref<SaveDataManager> saved = SaveDataManager::instance()) saved->SaveReadReportData();
    ShowUnread();
  } else {
    displayDealResult->text(LangMappingKeys::MSG_WAITING());
  }
  // Below the message, however long that is.
  const float end = displayContext->node().localPosition().y - displayContext->printedSize().y;
  // If the message sits at y = 100 and prints 60 high, end is 40 and the answer's parent moves to
  // 30.
  displayDealResult->node().parent()->localPosition({0, end - 10, 0});
  const std::vector<std::string> kinds = ReportType();
  // A type beyond the known kinds, or a negative one, shows an empty kind instead of reading
  // outside the list.
  const bool known = report.type >= 0 && report.type < std::ssize(kinds);
  displayTime->text("[00FF00]" + (known ? kinds[report.type] : "") + "[-]");
  for (int i = 0; i < std::ssize(listInfo); ++i) listInfo[i]->ChangeTextColor(i == titleIndex);
  // Has to follow the text changes above, because it measures the answer label.
  SetColliderBoxSize();
}

void FeedBackUI::SetColliderBoxSize() {
  Node* const area = displayDealResult->node().parent();
  // Reports can arrive while the writing page is open; the touch area is then left alone.
  if (!HistoryFeedBack->active() || !area) return;
  const float height =
      std::abs(displayDealResult->node().localScale().y) * displayDealResult->relativeSize().y;
  if (auto* const touch = area->get<BoxCollider>()) {
    touch->size.y = height;
    // The box hangs below its origin. A scale of 20 and a relative height of 3 give 60, so the
    // centre is at -30 and the box spans 0 to -60.
    touch->center = {0, -height / 2, 0};
  }
  const auto* const drag = area->get<DragForwarder>();
  if (drag && drag->target) drag->target->reset();
}

void FeedBackUI::OnClickClose() { node().active(false); }

void FeedBackUI::OnClickBack() {
  CommitFeedBack->active(true);
  HistoryFeedBack->active(false);
  ShowUnread();
}

void FeedBackUI::OnClickHistory() {
  CommitFeedBack->active(false);
  HistoryFeedBack->active(true);
  SnsGlobal::instance()->GetReports();
}

void FeedBackUI::OnClickSubmit() {
  const std::string text = inputContext->text();
  auto* const tools = ZVTools::CSysTools::Instance();
  if (tools->IsCmd(text)) {  // a question to the program, not to the support
    // Remembers where the text stood before the arrows scroll the result; OnClearInput() puts it
    // back.
    svPos = inputContext->label->node().localPosition();
    inputContext->text(tools->CmdCall(text));
    return goGdbRoot->active(true);
  }
  if (IsInvaildString(text)) return tellPlayer(LangMappingKeys::MSG_INPUTFEEDBACK());
  inputString = text::trim(text);
  nameString = text::trim(inputName->text());
  const PlayerData& player = ::player();
  // The sender goes in front with an "@", which ShowReason() cuts off again: "u7@Hello" is shown
  // as "Hello".
  SnsGlobal::instance()->SendReport(selectIndex, player.SNS_ID + "@" + inputString, player.DT_ID,
                                    nameString);
}

bool FeedBackUI::IsInvaildString(const std::string& str) const { return text::trim(str).empty(); }

void FeedBackUI::OnSelectionChange(const std::string& item) {
  const std::vector<std::string> kinds = ReportType();
  const auto chosen = std::ranges::find(kinds, LangMappingKeys::GetString(item));
  // An item that isn't found counts as the first kind.
  selectIndex = chosen == kinds.end() ? 0 : static_cast<int>(chosen - kinds.begin());
}

// Leaves the command view: undoes the scrolling, removes the result and hides the extra controls
// that OnClickSubmit() showed.
void FeedBackUI::OnClearInput() {
  inputContext->label->node().localPosition(svPos);
  inputContext->text("");
  goGdbRoot->active(false);
}

void FeedBackUI::OnUpArrow() { Scroll(50); }

void FeedBackUI::OnDownArrow() { Scroll(-50); }

void FeedBackUI::OnLogClick() {
  if (auto* const console = ZVTools::ZVMobileConsole::sInstance()) {
    console->shown = !console->shown;
  } else {
    // Without a console the notice replaces whatever is in the message box.
    inputContext->text("The debug log is off.");
  }
}
