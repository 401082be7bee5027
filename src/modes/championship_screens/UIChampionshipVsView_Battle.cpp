/*
 * Carries the player out of the bracket into a replay, the layout editor or a real battle. A
 * replay is downloaded first, then unpacked and started, and failures on the way end in a log
 * entry and a tip. The battle button checks the pairing, the army and the attacks left, in that
 * order, before it loads the opponent's map or offers another attack for sale. Ways into another
 * scene change it behind the clouds, while the battle screen opens directly and leaves this view
 * hidden. The checks work on mWinner, the player's own position, and on the season inside mData.
 */
#include "base/scene/BuildSceneManager.h"
#include "base_ui/layout_editor/UIBuildCardManager.h"
#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/requests/SaveBattleLogEvent.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship/ChampionBattleData.h"
#include "modes/championship/ChampionshipManager.h"
#include "modes/championship/ChampionshipScoreBoardData.h"
#include "modes/championship_screens/UIChampionshipBattleView.h"
#include "modes/championship_screens/UIChampionshipVsView.h"
#include "modes/championship_screens/UIPopupMyBattleView.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/CustomDialogUI.h"

namespace Championship {

using Conf::LangMappingKeys;

// Shows nothing for an empty message, so a reply without text raises no blank tip.
static void tip(const std::string& message) {
  if (!message.empty()) showTip(message);
}

void UIChampionshipVsView::OnReplayClick(const PositionPtr& dt) {
  if (!dt || !dt->CanReplay()) return;
  const std::string& address = dt->replay_url;
  if (!address.starts_with("https://") && !address.starts_with("http://"))
    return Log::error("The replay of {} has no web address: {}", dt->id, address);
  ZVTools::FileDownloadManager::Instance()->AddFile(address, this, address);
}

void UIChampionshipVsView::OnFileDownloadFinished(const std::string& fName,
                                                  const std::optional<std::string>& /*text*/,
                                                  const std::optional<std::string>& bts,
                                                  const Value& /*args*/) {
  // 8 << 20 is 8388608 bytes, and it is compared with the packed size, before anything is
  // unpacked.
  constexpr std::size_t largest = 8 << 20;
  if (!bts) return;
  // Everything StartReplay throws directly, such as for a log that is no map, ends here together
  // with errors of unpacking. The player sees one common tip and the log keeps the cause.
  try {
    if (bts->size() > largest) throw std::runtime_error("it is too large");
    StartReplay(ZVSnsProxy::DecompressZlibBts(*bts));
  } catch (const std::exception& error) {
    Log::error("The replay {} cannot be played: {}", fName, error.what());
    tip(LangMappingKeys::GetString("IET_REPLAY_END"));
  }
}

void UIChampionshipVsView::StartReplay(const std::string& log) {
  // Pet battles have a player of their own that takes the raw text. The view closes only if that
  // player has accepted it.
  if (ChampionshipManager::Current()->IsPetBattle()) {
    if (QelPet::PetReplayManager::Instance()->StartJsonReplay(log)) OnCloseClick();
    return;
  }
  const JsonValue record = VqJson::RuntimeJSON::jsonDecode(log);
  if (!record.map()) throw std::runtime_error("it is no record of a battle");
  // Without an id nothing is asked of the server.
  PlayerManager::instance()->battleData->BattleID.clear();
  // The record is captured by value because the local one is gone once this function returns,
  // while the clouds may still be closing.
  const auto play = [this, record](const Value&) {
    const auto game = QuvGameManager::instance();
    game->SetChampionshipMap();
    game->BuildToReplay();
    // The record must be filled in before defence_player is read below, as the opponent's name is
    // taken from it.
    GetBattleLogEvent::FillBattleLogData(*record.map());
    const PlayerManager& manager = *PlayerManager::instance();
    if (const auto& defender = manager.battleData->defence_player)
      manager.Opponent->SetNickName(defender->nickname);
    SnsGameManager& session = *SnsGameManager::instance();
    // Set before StartReplay, so that the session already knows the kind of battle when it begins.
    session.battleType = SnsGameManager::BattleType::Championship;  // its rules hold
    session.StartReplay();
    OnCloseClick();
  };
  CloudFadeUI::instance()->FadeInWithArgs({this, play}, {});
}

void UIChampionshipVsView::OnMapEditorClick(Node* /*go*/) {
  using Editor = ZVTools::VirtualSceneSimulator;
  // The map and the simulator's mode are prepared before the clouds close; the scene itself is
  // changed only once they have.
  QuvGameManager::instance()->SetChampionshipMap();
  const auto editor = ZVTools::SimulatorManager::Instance()->AddSimulator<Editor>();
  editor->SetMapMode(Editor::MapMode::Championship, 0);
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  // Assigned before FadeIn, so the end of the animation finds its handler. Closing this view comes
  // last, since the handler belongs to it.
  clouds->animEndDelegate = {this, [this] {
                               QuvGameManager::instance()->BuildToCustomMap();
                               QuvUI::UIBuildCardManager::Open();
                               CloudFadeUI::instance()->FadeOut();
                               OnCloseClick();
                             }};
  clouds->FadeIn();
}

// Every required troop must be in the army, but only its presence is looked up, not its number.
// Without requirements the check passes.
bool UIChampionshipVsView::CheckMustArmy() const {
  const auto army = ownCity()->GetMilitary();
  return std::ranges::all_of(ChampionshipManager::Current()->GetMustConf(), [&](const auto& rule) {
    return army.contains(static_cast<QELObjectID>(rule->data));
  });
}

// The opposite direction to CheckMustArmy: each troop the army has must be permitted by a rule and
// lie within its bounds. An empty army passes.
bool UIChampionshipVsView::CheckIncludeArmy() const {
  const auto army = ownCity()->GetMilitary();
  for (const auto& [troop, count] : army) {
    const auto rule = ChampionshipManager::Current()->GetIncludeConf(troop);
    // A bound of zero or less is no bound. With min 5 and max 10, 4 and 11 troops fail while 5 and
    // 10 pass; with min 0 and max 10, a single one passes.
    if (!rule || (rule->min > 0 && count < rule->min) || (rule->max > 0 && count > rule->max))
      return false;
  }
  return true;
}

void UIChampionshipVsView::OnGoBattleClick(Node* /*go*/) {
  ChampionshipManager& season = *ChampionshipManager::Current();
  if (!mWinner->CanBattle()) return tip(LangMappingKeys::Championship_Missing_Oppo());
  // The army is examined before the attacks are counted, so nobody is offered an attack for sale
  // with an army that the season refuses.
  if (season.IsNeedCheckArmy() && !(CheckMustArmy() && CheckIncludeArmy()))
    return tip(LangMappingKeys::Championship_ArmyError());
  const SeasonInfo& rules = *mData->season;
  // Attacks left are the free ones plus the bought ones minus the used ones: 3 + 1 - 3 leaves 1
  // and loads the map, 3 + 1 - 4 leaves none. UIPopupMyBattleView::RefreshView uses the same sum
  // for its caption, so change both together.
  if (rules.challenge_times + mWinner->buy_challenge_times - mWinner->challenge_times > 0) {
    return season.LoadMapViewData(mWinner->oppo_uid,
                                  {this, &UIChampionshipVsView::OnChampionshipMapViewTrigger});
  }
  // The season limits how many attacks can be bought; with a limit of 2 and 2 bought the click
  // ends here without a question.
  if (rules.buy_challenge_times - mWinner->buy_challenge_times < 1) return;
  const CustomDialogUI::ChoiceDlg answer{this, [this](int button) {
                                           // Buttons count from 0 in the order of the list below,
                                           // so 0 is yes.
                                           if (button == 0) BuyChallenge();
                                         }};
  CustomDialogUI::sInstance()->Choose(
      answer, LangMappingKeys::Pvp_OutOfChallenge(),
      text::format(LangMappingKeys::EWAR_DC_BUY_ATTACK_CHANCE(), {mWinner->buy_challenge_price}),
      {LangMappingKeys::DC_YES(), LangMappingKeys::DC_NO()});
}

void UIChampionshipVsView::BuyChallenge() {
  ChampionshipManager::Current()->SendBuyChallengeData(
      {this, &UIChampionshipVsView::OnBuyChallengeReceived});
}

// A purchase only renews the figures and the pop-up. The player has to press the battle button
// again, which repeats all checks.
void UIChampionshipVsView::OnBuyChallengeReceived(const std::shared_ptr<ChampionBuyData>& dt) {
  if (dt->code != 0) return tip(dt->msg);
  // The object behind mWinner is updated instead of pointing mWinner at the reply, because pop-ups
  // draw from the position pointers they were given at their start.
  if (dt->player_score) QELUtility::CloneSameProperties(mWinner, dt->player_score);
  // The pop-up may have been closed while the request was under way, or one of another class may
  // be open; both give null here.
  const auto popup = UIPopupBaseBattleView::Instance<UIPopupMyBattleView>();
  if (popup) popup->RefreshView();
}

void UIChampionshipVsView::OnChampionshipMapViewTrigger(
    const std::shared_ptr<ChampionBattleData>& /*dt*/) {
  UIChampionshipBattleView::Open(mWinner);
  // Hidden and not closed, so that Show can bring the bracket back afterwards.
  node().active(false);
}

}  // namespace Championship
