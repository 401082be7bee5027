/*
 * Plays a battle log back step by step and shows its outcome. The Init methods reset the view and
 * set up towns, hero cards and the report list from the log; after that onStep moves a frame
 * counter on and carries out the commands that have come due. SetCommand passes each to a town or
 * hero card, AddCmdToReport writes it into the report, and a "result" command ends the playback in
 * OpenResultView. The steps share mCurrentFrame, mCmdIdx and mStartBattle, and nothing plays while
 * mStartBattle is false.
 */
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "modes/hero_war/MimicAvatarCard.h"
#include "modes/hero_war/MimicCmdCard.h"
#include "modes/hero_war/MimicSummaryData.h"
#include "modes/hero_war/MimicTownCard.h"
#include "modes/hero_war/MimicWarData.h"
#include "modes/hero_war/MimicWarManager.h"
#include "modes/hero_war/MimicWarManagerUI.h"
#include "modes/hero_war/MimicWarReportUI.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "ui/lists/InfiniteScrollView.h"

namespace MimicWar {

// Any other text, even an empty one, counts as the player's own side, which is shown on the left.
static bool isOpponent(const std::string& side) { return side == "oppo"; }

// Searches the cards of one side only, so the same avatar number may stand on both sides. The
// result is empty when no card matches.
static Ref<MimicAvatarCard> cardOf(const std::vector<Ref<MimicAvatarCard>>& cards, int avatar) {
  for (const auto& card : cards) {
    if (card->avatar == avatar) return card;
  }
  return {};
}

void MimicWarReportUI::InitSettings() {
  mCurrentFrame = mCmdIdx = 0;
  mStartBattle = false;
  mIsFinished = true;  // also a battle that was left: its result comes by itself
  mReports.clear();
  // The cards are hidden but stay in their lists, where InitAvatars finds them again by avatar
  // number instead of making new ones.
  for (const auto* const side : {&mLeftCards, &mRightCards}) {
    for (const auto& card : *side) card->node().active(false);
  }
  pfbAvatarCard->node().active(false);
  pfbCmd->node().active(false);
  for (const Ref<Label>& line : txtMsgs) line->text("");
  for (const Ref<Node>& part : {goReportRoot, mNetLagView, goResultUI, btnReport}) {
    if (part) part->active(false);
  }
  ShowPlaybackButtons(false);
  SetReplayUnitFrame(1);
  if (auto* const atlases = get<QuvLua::BuiltInAtlasHelper>()) atlases->ReplaceBuiltAtlas();
  if (goReportRoot) mScrollView = goReportRoot->firstBelow<ZVTools::InfiniteScrollView>(true);
  leftTown->Init();
  rightTown->Init();
}

void MimicWarReportUI::ShowPlaybackButtons(bool show) {
  for (const Ref<Node>& button : {btnChangeSpeed, btnSkip}) button->active(show);
}

void MimicWarReportUI::SetReplayUnitFrame(int frame) {
  replayUnitFrame = frame;
  Label* const caption = btnChangeSpeed ? btnChangeSpeed->find<Label>("txtName") : nullptr;
  if (caption) caption->text(std::to_string(frame) + "x");
}

void MimicWarReportUI::OnChangedSpeedClick(Node* /*go*/) {
  SetReplayUnitFrame(replayUnitFrame == 1 ? 2 : 1);
}

void MimicWarReportUI::OnVipSkipClick(Node* /*go*/) {
  // Only the clock jumps. The next onStep then finds every remaining command due and plays them
  // all in order, so cards, report and result end up as after a normal playback.
  if (mStartBattle && !mData->cmds.empty()) mCurrentFrame = mData->cmds.back()->Frame(timePerFrame);
}

// The first command is the state at the start: it never plays.
void MimicWarReportUI::onStep() {
  if (!mStartBattle) return;
  const auto log = mData;
  // Commands must be sorted by frame, as the loop stops at the first one that lies ahead. With
  // frames 0, 3, 3, 10 and double speed the clock reads 0, 2, 4, and both commands of frame 3 play
  // in the step at 4.
  while (mCmdIdx + 1 < std::ssize(log->cmds)) {
    const std::shared_ptr<MimicCmd>& cmd = log->cmds[mCmdIdx + 1];
    if (cmd->Frame(timePerFrame) > mCurrentFrame) break;
    ++mCmdIdx;
    SetCommand(cmd);
    if (cmd->type != "move") AddCmdToReport(cmd);
    if (cmd->type == "result") OpenResultView(cmd);
  }
  // Speed is the number of frames added per step, so at 2x no command is lost: those of the frame
  // jumped over are due in the next step.
  mCurrentFrame += replayUnitFrame;
}

void MimicWarReportUI::InitTowns(const MimicWarData& dt) {
  if (dt.init) {
    for (const auto& town : dt.init->towns) {
      const bool left = !isOpponent(town->side);
      MimicTownCard& card = left ? *leftTown : *rightTown;
      card.SetSide(left);
      // A town stays where its node already is and takes only hit points and avatar from the log.
      card.SetPathAndHp(card.node().localPosition(), town->hp, town->avatar, 1);
    }
  }
  for (const auto& card : {leftTown, rightTown}) {
    card->Init();
    card->node().active(true);
  }
}

void MimicWarReportUI::InitAvatars(const MimicWarData& dt) {
  if (!dt.init) return;
  for (std::size_t i = 0; i < dt.init->roads.size(); ++i) {
    const MimicRoad& road = *dt.init->roads[i];
    Vec3 start;
    float scale = 1;
    if (i < paths.size()) {
      start = paths[i]->localPosition();
      // Turns distances of the log into screen units: a path 600 wide for a road of 300 gives 2,
      // so a hero at currentX 50 is placed at x 100. A road without length, or one with no path,
      // keeps the scale 1.
      if (road.distance != 0) scale = paths[i]->localScale().x / static_cast<float>(road.distance);
    }
    // Counted afresh for each road; the first hero of a side gets 1.
    int counts[2] = {};  // on the left, on the right
    for (const auto& hero : road.avatars) {
      const bool left = !isOpponent(hero->side);
      const int count = ++counts[left ? 0 : 1];
      auto& cards = left ? mLeftCards : mRightCards;
      Ref<MimicAvatarCard> card = cardOf(cards, hero->avatar);
      if (!card) {
        card = Node::instantiate(pfbAvatarCard.get(), pfbAvatarCard->node().parent());
        card->node().localScale(Vec3::one());
        card->SetSide(left, count);
        cards.push_back(card);
      }
      card->SetPathAndHp({scale * hero->currentX, start.y, start.z}, hero->hp, hero->avatar, scale);
      card->node().active(true);
    }
  }
}

void MimicWarReportUI::InitCommands(const std::vector<std::shared_ptr<MimicCmd>>& cmds) {
  if (!mScrollView) return;
  std::vector<Value> lines;  // of a live battle they come one by one
  for (const auto& cmd : cmds) {
    // Moves are left out here just as onStep leaves them out of the report.
    if (mInReplay && cmd->type != "move") lines.push_back(cmd);
  }
  mScrollView->InitData(lines, pfbCmd.get(), nullptr);
}

void MimicWarReportUI::SetCommand(const std::shared_ptr<MimicCmd>& cmd) {
  const bool left = !isOpponent(cmd->side);
  // Avatar 0 stands for the town of that side; other numbers are looked up among the hero cards,
  // and a command for an unknown hero changes no card.
  if (cmd->avatar == 0) {
    const Ref<MimicTownCard>& town = left ? leftTown : rightTown;
    town->SetCommand(*cmd);
    return MimicWarManager::Instance()->SetTownCmd(this, town.get(), cmd);
  }
  const Ref<MimicAvatarCard> card = cardOf(left ? mLeftCards : mRightCards, cmd->avatar);
  if (!card) return;
  card->SetCommand(*cmd);
  MimicWarManager::Instance()->SetCardCmd(this, card.get(), cmd);
}

void MimicWarReportUI::AddCmdToReport(const std::shared_ptr<MimicCmd>& cmd) {
  mReports.push_back(cmd);
  // One report comes in per call, so dropping one is enough to keep the list no longer than the
  // labels. With three labels the fourth report pushes out the first, and the rest move up a line.
  if (mReports.size() > txtMsgs.size()) mReports.erase(mReports.begin());
  for (std::size_t i = 0; i < txtMsgs.size(); ++i) {
    txtMsgs[i]->text(i < mReports.size() ? mReports[i]->Report() : "");
  }
  AddItem(cmd);
}

void MimicWarReportUI::OpenResultView(const std::shared_ptr<MimicCmd>& cmd) {
  mIsFinished = true;
  SetReplayUnitFrame(1);
  ShowPlaybackButtons(false);
  goResultUI->active(true);
  // The side of a "result" command is the winner's, so "oppo" means defeat for the player.
  const char* const won = isOpponent(cmd->side) ? "IRT_DEFEAT" : "IRT_VICTORY";
  if (txtResult) txtResult->text(Conf::LangMappingKeys::GetString(won));
  const auto screen = MimicWarManagerUI::Instance();
  if (screen) screen->SetUiStatus(MimicWarManagerUI::UIStatus::Result);
  MimicWarManager::Instance()->SetResultUI(this, mData, cmd);
}

}  // namespace MimicWar
