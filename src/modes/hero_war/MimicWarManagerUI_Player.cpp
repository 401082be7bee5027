/*
 * Paints the panel of one side: portrait, name, stars and buffs. RefreshUI hides a side without a
 * player and otherwise goes on to SetPlayerData and RefreshBuffsUI. Star nodes and buff entries
 * are made when first needed and used again after that. A click on a buff picture goes through its
 * entry to MimicWarManagerUI::OnBuffClick.
 */
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "modes/hero_war/MimicWarManager.h"
#include "modes/hero_war/MimicWarManagerUI.h"
#include "social/profile/PlayerAvatar.h"

namespace MimicWar {

DESCRIBE(MimicWarManagerUI::UIBuffRef) { FIELDS(data, icon); }

void MimicWarManagerUI_UIBuffRef::SetupListener(const BuffDlg& dlg) {
  // Later calls change nothing, not even the delegate.
  if (mListener) return;
  mDlg = dlg;
  Node& place = icon->node();
  constexpr float above = -11;  // what lies behind it
  if (!place.get<BoxCollider>()) BoxCollider::fit(place)->center.z = above;
  mListener = place.get<ClickListener>();
  if (mListener) return;
  mListener = &ClickListener::of(place);
  mListener->click = {this, &MimicWarManagerUI_UIBuffRef::OnIconClick};
}

void MimicWarManagerUI_UIBuffRef::RefreshUI() {
  if (data) icon->picture(data->SpriteName());
}

// data is null until the first RefreshBuffsUI has filled this place; OnBuffClick ignores that.
void MimicWarManagerUI_UIBuffRef::OnIconClick(Node* /*go*/) { mDlg(data); }

DESCRIBE(MimicWarManagerUI::UIPlayerRef) { FIELDS(player, txtName, goStar, bfRoot, comboUi); }

void MimicWarManagerUI_UIPlayerRef::RefreshUI(const std::shared_ptr<MimicPlayerData>& dt,
                                              const BufferListPtr& buffs) {
  SetVisiable(dt != nullptr);
  if (dt) {
    if (player && dt->status) {
      player->ChangeAvatar(dt->status->avatar);
      player->ChangeAvatarFrame(dt->status->avatar_frame);
    }
    SetPlayerData(dt);
    RefreshBuffsUI(buffs);
  }
  // The manager is told of a hidden side too, and then gets no buffs either.
  MimicWarManager::Instance()->SetPlayerDataUI(*this, dt, dt ? buffs : nullptr);
}

void MimicWarManagerUI_UIPlayerRef::SetVisiable(bool bShow) {
  if (player) player->node().active(bShow);
  SetBuffVisiable(bShow);
}

void MimicWarManagerUI_UIPlayerRef::SetBuffVisiable(bool bShow) {
  if (bfRoot) bfRoot->active(bShow);
  // Hidden here but not shown: whether the buffs match is known only in SetBufCombo.
  if (comboUi && !bShow) comboUi->active(false);
}

void MimicWarManagerUI_UIPlayerRef::SetPlayerData(const std::shared_ptr<MimicPlayerData>& dt) {
  // goStar is just the pattern for the copies and stays hidden itself.
  if (goStar) goStar->active(false);
  if (!dt || !dt->status) return;
  // A nickname is shown as it was typed, even if it contains markup.
  txtName->markup = false;
  txtName->text(dt->status->nickname);
  if (!goStar) return;
  const std::string picture = MimicWarManager::Instance()->GetPlayerLevelSpriteName(dt);
  const std::size_t stars = std::max(dt->status->star, 0);
  // Copies are added but not removed: after 3 stars, 5 make two more, and 2 then hide three. A
  // negative count is taken as 0.
  while (mStars.size() < stars) {
    Node* const star = Node::instantiate(goStar.get(), goStar->parent());
    star->localPosition({});
    star->localScale(goStar->localScale());
    mStars.push_back(star);
  }
  for (std::size_t i = 0; i < mStars.size(); ++i) {
    mStars[i]->active(i < stars);
    Image* const image = mStars[i]->get<Image>();
    if (image && i < stars && !picture.empty()) image->picture(picture);
  }
  if (Grid* const row = goStar->parent()->get<Grid>()) row->layout();
}

// The pictures below bfRoot, in the order they are found, become places 0, 1, 2 and so on, which
// RefreshBuffsUI fills by index.
void MimicWarManagerUI_UIPlayerRef::InitBuffs() {
  if (!mBuffs.empty() || !bfRoot) return;
  for (Image* const icon : bfRoot->allBelow<Image>(true)) {
    const auto buff = mBuffs.emplace_back(std::make_shared<MimicWarManagerUI_UIBuffRef>());
    buff->icon = icon;
    buff->SetupListener({MimicWarManagerUI::Instance(), &MimicWarManagerUI::OnBuffClick});
  }
}

void MimicWarManagerUI_UIPlayerRef::RefreshBuffsUI(const BufferListPtr& buffs) {
  SetBuffVisiable(buffs != nullptr);
  if (!buffs) return;
  InitBuffs();
  // Buffs beyond the number of places are left out: 4 buffs on 3 places show the first 3.
  for (std::size_t i = 0; i < std::min(buffs->size(), mBuffs.size()); ++i) {
    mBuffs[i]->data = (*buffs)[i];
    mBuffs[i]->RefreshUI();
  }
  SetBufCombo();
}

void MimicWarManagerUI_UIPlayerRef::SetBufCombo() {
  if (!comboUi) return;
  // Each id is compared with the first one, and a place without a buff rules the combo out. The
  // empty list is tested apart, because all_of is true for it.
  const bool same = !mBuffs.empty() && std::ranges::all_of(mBuffs, [this](const auto& buff) {
    return buff->data && mBuffs[0]->data && buff->data->id == mBuffs[0]->data->id;
  });
  comboUi->active(same);
}

}  // namespace MimicWar
