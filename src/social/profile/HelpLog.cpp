/*
 * Shows help or strategy texts as a column of cards, with two checkboxes to switch between them.
 * Display opens the window, fills the chosen list and then attaches the checkbox handlers; each
 * switch destroys the old cards and builds new ones. A card measures its own text in InitHelp, and
 * setDisplay uses that height to place the next card.
 */
#include "social/profile/HelpLog.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "l10n/LangMappingKeys.h"
#include "ui/controls/UICheckboxEx.h"

using Conf::LangMappingKeys;

// Numbers start at 1 and have at least two digits: "HELP_TITLE" with 9 gives HELP_TITLE01 to
// HELP_TITLE09.
static std::vector<std::string> keys(const char* prefix, int count) {
  std::vector<std::string> all;
  for (int i = 1; i <= count; ++i) all.push_back(fmt::format("{}{:02}", prefix, i));
  return all;
}

DESCRIBE_ENUM(HelpLog_HelpEnum) { MEMBERS(Desc, Strategy); }

DESCRIBE(HelpCardUI, Component) { PARTS(txtTitle, txtMessage, backGround, Height); }

void HelpCardUI::InitHelp(const std::string& title, const std::string& help) {
  constexpr float margin = 70;
  txtTitle->text(title);
  txtMessage->text(help);
  // The text must be set before it is measured. A scale of 20 and a relative height of 3 give 60,
  // plus 70 for the margin: 130.
  Height = std::abs(txtMessage->node().localScale().y) * txtMessage->relativeSize().y + margin;
  if (auto* const plate = backGround->get<Image>()) plate->size({plate->size().x, Height});
  if (auto* const touch = node().get<BoxCollider>()) {
    touch->size.y = Height;
    // Half the height below the origin, so the touch area starts at the card's top edge.
    touch->center = {0, -Height / 2, 0};
  }
}

DESCRIBE(HelpLog, QuvUIBase) {
  PARTS(pfbCard, HelpParent, ckHelp, ckStrategy);
  HANDLERS(OnClickClose);
}

void HelpLog::Display(HelpEnum type) {
  Open(true);
  if (type == HelpEnum::Strategy) {
    ckStrategy->IsChecked(true);
    DisplayStrategy();
  } else {
    ckHelp->IsChecked(true);
    DisplayHelp();
  }
  // Attached after the checkbox is set, so that on opening the handler doesn't build the same list
  // a second time.
  attachEvents();
}

void HelpLog::DisplayHelp() {
  clearDisplay();
  setDisplay(HelpParent.get(), keys("HELP_TITLE", cHelpTexts), keys("HELP_INOF", cHelpTexts));
}

void HelpLog::DisplayStrategy() {
  clearDisplay();
  setDisplay(HelpParent.get(), keys("STRATEGY_Title", cStrategyTexts),
             keys("STRATEGY_Info", cStrategyTexts));
}

void HelpLog::setDisplay(Node* root, const std::vector<std::string>& titles,
                         const std::vector<std::string>& infos) {
  constexpr float gap = 6;
  float y = 210;
  for (int i = 0; i < std::ssize(infos); ++i) {
    auto* const card = Node::instantiate(pfbCard.get(), root);
    card->node().active(true);
    // Fills in Height, which the step to the next card needs. titles must be at least as long as
    // infos.
    card->InitHelp(LangMappingKeys::GetString(titles[i]), LangMappingKeys::GetString(infos[i]));
    card->node().localPosition({0, y, -1});
    // After a card 130 high at y = 210, the next one starts at 210 - 136 = 74.
    y -= card->Height + gap;
    goList.push_back(card);
  }
  if (auto* const list = root->nearestAbove<ScrollPanel>()) list->reset();
}

void HelpLog::clearDisplay() {
  for (const Ref<HelpCardUI>& card : std::exchange(goList, {})) {
    if (card) card->node().destroyNow();
  }
}

void HelpLog::attachEvents() {
  // Handlers that are still attached from an earlier Display() are kept.
  if (ckHelp->onStateChanged) return;
  ckHelp->onStateChanged = ckStrategy->onStateChanged = {this, &HelpLog::onSwitchStateChanged};
}

void HelpLog::detachEvents() { ckHelp->onStateChanged = ckStrategy->onStateChanged = nullptr; }

void HelpLog::onSwitchStateChanged(UICheckboxEx* checkbox) {
  // The box that is switched off is ignored; the one switched on chooses the list.
  if (!checkbox->IsChecked()) return;
  if (checkbox == ckHelp.get()) DisplayHelp();
  if (checkbox == ckStrategy.get()) DisplayStrategy();
}

void HelpLog::OnClickClose() {
  Close(false);
  // Lets the next Display() set the checkboxes again without calling the handler.
  detachEvents();
}
