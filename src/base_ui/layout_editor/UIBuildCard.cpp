/*
 * Draws a card whose count is the size of a list shared with other code. That code changes the
 * list directly, so each change must be followed by RefreshUI, which updates the number and hides
 * or shows the card. Clicks and running out both reach the owner through mDlgClick.
 */
#include "base_ui/layout_editor/UIBuildCard.h"

#include "base_ui/layout_editor/VirtualSceneSimulator.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "ui/texts_and_pictures/BuildingPicture.h"
#include "ui/texts_and_pictures/Qk2PlixSpriteMapper.h"

namespace QuvUI {

DESCRIBE(UIBuildCard, Component) {
  PARTS(sprBg, iconRoot, txtNum, iconSize);
  HANDLERS(OnClick, OnSelected, OnUnselected);
}

void UIBuildCard::Init(const std::shared_ptr<BuildCardData>& data, const CardDlg& callback) {
  mData = data;
  mDlgClick = callback;
  RefreshUI();
}

// The sign that the walls bear.
static void showRune(Node& wall, int level) {
  auto* const sign = Node::create("Rune", wall.parent())->add<Image>();
  sign->picture(fmt::format("RuneSign_{}", level));
  QELUtility::SetSpritePerfectScale(sign, wall.localScale().xy());
}

void UIBuildCard::RefreshUI() {
  const int count = int(mData->data.size());
  // The picture is made once, when there is first something to show, so a card that starts empty
  // gets it when a building comes back.
  if (!goIcon && count > 0) {
    goIcon = showBuildingPicture(*iconRoot, mData->type, iconSize.xy(), std::max(mData->level, 1));
    spriteMapper = goIcon->get<Qk2PlixSpriteMapper>();
    if (mData->rune_level > 0 && !spriteMapper) showRune(*goIcon, mData->rune_level);
  }
  if (spriteMapper) {  // not every picture changes with the level
    spriteMapper->SetLevel(0, mData->level, false);
    if (mData->type == BID_Wall) spriteMapper->SetLevel(1, mData->rune_level, true);
  }
  txtNum->text(count >= 2 ? fmt::format("x{}", count) : "");
  if (count == 0) {
    // Hidden before the call, because the receiver tells a card that ran out from a clicked one by
    // its inactive node.
    node().active(false);
    mDlgClick(this);
  } else if (!node().active()) {
    node().active(true);
    OnUnselected();
  }
}

void UIBuildCard::OnClick() {
  const bool selected = !mIsSelected;
  selected ? OnSelected() : OnUnselected();
  // Null tells the owner that no card is selected any more.
  mDlgClick(selected ? this : nullptr);
}

void UIBuildCard::OnSelected() {
  mIsSelected = true;
  sprBg->color = Color(0, 1, 1, 1);
}

void UIBuildCard::OnUnselected() {
  mIsSelected = false;
  sprBg->color = Color(1, 1, 1, 1);
}

}  // namespace QuvUI
