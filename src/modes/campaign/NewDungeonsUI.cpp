/*
 * Lists the heroes who have dungeons and passes the chosen stage to the attack menu. Open obtains
 * the screen and remembers the menu, but SetStageView fills the list, so callers need both. A
 * click looks up its card and either hands over the stage and closes, or names the hero who is
 * missing. Closing merely hides the node, so the cards and the hero list can be used again.
 * UIStageRef stands apart and draws a stage as a flag.
 */
#include "modes/campaign/NewDungeonsUI.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/HeroDungeonCard.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(NewDungeonsUI, Component) {
  PARTS(pfbCard);
  HANDLERS(OnCloseClick, OnStageClick);
}

// Gives an empty reference if the screen cannot be opened. OnStageClick relies on the menu stored
// here.
Ref<NewDungeonsUI> NewDungeonsUI::Open(Node* root, BattleChooseUI* uiHost) {
  const Ref<NewDungeonsUI> screen = openScreen<NewDungeonsUI>("", ResName, root);
  if (!screen) return {};
  screen->mUIHost = uiHost;
  screen->node().active(true);
  return screen;
}

void NewDungeonsUI::Close() {
  if (*live<NewDungeonsUI>) (*live<NewDungeonsUI>)->node().active(false);
}

void NewDungeonsUI::OnCloseClick() { Close(); }

// The heroes who have a dungeon, as the table lists them by name.
static std::vector<QELObjectID> listedHeroes() {
  // Names that are not members of QELObjectID are skipped, so three names with one unknown give
  // two heroes. If none remains, the fixed five below are used.
  std::vector<QELObjectID> heroes;
  const std::string listed =
      Conf::GameplayConfManager::Instance()->GetFieldVal(NewDungeonsUI::cArtifactKey);
  for (const std::string& name : text::split(listed, "|")) {
    const EnumType::Member* const hero = enumOf<QELObjectID>().member(name);
    if (hero) heroes.push_back(static_cast<QELObjectID>(hero->value));
  }
  if (!heroes.empty()) return heroes;
  return {HID_Mercenary, HID_Centurion, HID_Athena, HID_Anthony, HID_Cleopatra};
}

void NewDungeonsUI::SetStageView() {
  // The template lies in the same list as its copies and would otherwise show up as an extra card.
  pfbCard->node().active(false);
  if (mArtifactHeroes.empty()) mArtifactHeroes = listedHeroes();
  Node* const list = pfbCard->node().parent();
  for (std::size_t i = 0; i < mArtifactHeroes.size(); ++i) {
    // Cards are made in order and kept, so the first missing one has an index equal to the size.
    // With three cards and five heroes, indexes 0 to 2 are filled again, and 3 and 4 are made.
    if (i == mUICards.size()) {
      const auto made = QuvUIUtility::CreateInstance(pfbCard.get(), list);
      ClickListener::of(made->node()).click = {this, &NewDungeonsUI::OnStageClick};
      mUICards.push_back(made);
    }
    HeroDungeonCard& card = *mUICards[i];
    // Needed for new cards too, as they are copied from a template that has just been switched
    // off.
    card.node().active(true);
    const auto owned = player().heroDict.get(mArtifactHeroes[i]);
    owned ? card.SetCardData(owned) : card.SetCardData(mArtifactHeroes[i]);
  }
  if (Grid* const grid = list->get<Grid>()) grid->layoutWanted = true;
}

void NewDungeonsUI::OnStageClick(Node* go) {
  // The listener reports just the clicked node, so the card is found by comparing addresses. A
  // card without a stage ignores the click.
  const auto card =
      std::ranges::find_if(mUICards, [go](const auto& one) { return &one->node() == go; });
  if (card == mUICards.end() || !(*card)->Stage()) return;
  const auto stage = (*card)->Stage();
  if ((*card)->IsAvailable()) {
    mUIHost->OnNewStageClick(stage);
    return Close();
  }
  showTip(text::format(Conf::LangMappingKeys::WM_Aft_NeedHero(),
                       {QuvUIUtility::GetHeroName(stage->unlock_hero)}));
}

DESCRIBE(NewDungeonsUI::UIStageRef) { FIELDS(go, data, icon); }

void NewDungeonsUI::UIStageRef::RefreshUI() {
  if (!data) return;
  go->active(true);
  go->localPosition({static_cast<float>(data->ui_x), static_cast<float>(data->ui_y), 0});
  // Must come before SetIcon, which reads the mIsPreComplete it sets.
  SetStageActive();
  SetIcon();
}

void NewDungeonsUI::UIStageRef::SetStageActive() {
  mIsPreComplete = Conf::DungeonConfManager::Instance()->IsStageComplete(data->pre_stage_id);
  if (Button* const button = go->get<Button>()) button->enabled(mIsPreComplete);
}

void NewDungeonsUI::UIStageRef::SetIcon() {
  // An unfinished stage before this one takes precedence, whatever this stage's own state is.
  icon->picture(!mIsPreComplete      ? "flagNormal"
                : data->IsComplete() ? "flagNormal3"
                                     : "flagNormal2");
  icon->naturalSize();
}

}  // namespace QuvUI
