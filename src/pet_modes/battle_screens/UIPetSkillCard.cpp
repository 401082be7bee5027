/*
 * Shows a pet's skill during battle and asks for it on a click. onFrame polls the pet for its
 * cooldown and battle mode and redraws the card when the mode changes, while kills arrive through
 * OnBloodSacrificeChanged, which only counts them for onFrame to show. SetData registers the card
 * with its pet for those kills. The glow and the tutorial hint both follow the moment the skill
 * becomes ready or stops being so.
 */
#include "pet_modes/battle_screens/UIPetSkillCard.h"

#include "config/pets/PetItemConfManager.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "game/QELUtility.h"
#include "pet_modes/battle_screens/UIPetTutControl.h"
#include "pets/collection/PetItemConf.h"
#include "scripting/AssetbundleManager.h"

namespace QelPet {

using BattleMode = PetData_BattleMode;
using ZVTools::AssetbundleManager;

DESCRIBE(UIPetSkillCard, UIPetCard, IBloodSacrifice) {
  PARTS(mSliderCd, uiPetRoot, efPosition, efScale, mClipBox, petIconEft, petIcon);
}

void UIPetSkillCard::SetData(const Value& data) {
  // Leaves the old pet first, because CurData reads mData and the base call replaces it.
  if (const auto pet = CurData()) pet->RemoveBloodSacrifice();
  UIPetCard::SetData(data);
  // Back to None, so the next frame finds a pet in any other mode changed and redraws the card.
  btMode = BattleMode::None;
  ShowStatus();
  ShowGlow();
  if (const auto pet = CurData()) pet->AddBloodSacrifice(this);
}

void UIPetSkillCard::onStart() { SetPetStandby(false); }

void UIPetSkillCard::OnClick() {
  const auto pet = CurData();
  if (!pet || !pet->CanSkill() || !pet->CanUseSkill()) return;
  pet->AskSkill();
  UIPetTutControl::SetComplete(&node());
}

// Several kills at once are shown together, a moment after the first.
void UIPetSkillCard::OnBloodSacrificeChanged() {
  const auto pet = CurData();
  if (!pet || !pet->InRunning()) return;
  // Only the first kill of a group sets the start, so later ones don't push the animation back.
  if (mBloodSacrificeTime++ == 0) mFirstBloodSacrificeStart = Clock::realNow();
}

void UIPetSkillCard::onFrame() {
  if (const auto pet = CurData()) {
    mSliderCd->fill(pet->SkillFillAmount());
    if (pet->btMode != btMode) {
      btMode = pet->btMode;
      ShowStatus();
      // Comes after ShowStatus, which hides the alias picture; SetAliasName shows it again.
      SetSkillControlUI();
    }
    if (Fights()) ShowGlow();
  }
  ShowBloodSacrifice();
}

std::shared_ptr<PetData> UIPetSkillCard::CurData() const {
  return mData.as<std::shared_ptr<PetData>>();
}

void UIPetSkillCard::SetSkillControlUI() {
  const auto pet = CurData();
  uiPetRoot->active(pet != nullptr);
  if (!pet || !pet->item) return;
  const auto row = std::dynamic_pointer_cast<PetItemConf>(
      Conf::PetItemConfManager::Instance()->GetPetItemConf(pet->item->pet_id));
  if (!row) return;
  for (const Ref<Image>& icon : {petIconEft, petIcon}) {
    icon->picture(row->sprite);
    const Vec3 box = mClipBox->localScale();
    QELUtility::SetSpritePerfectScale(icon, Vec2{box.x, box.y});
    // petIconEft gets its picture but stays hidden; petIcon shows unless the pet is destroyed.
    icon->node().active(icon == petIcon && btMode != BattleMode::Destroy);
  }
  SetAliasName(*row);
}

void UIPetSkillCard::SetPetStandby(bool coloured) {
  // The images are collected once, at the first call; those added later are not greyed.
  if (mSprites.empty()) {
    for (Image* const sprite : node().allBelow<Image>(true)) mSprites.push_back(sprite);
  }
  for (const Ref<Image>& sprite : mSprites) {
    if (sprite) sprite->grey = coloured ? 0 : 1;
  }
  if (sprAlias) sprAlias->node().active(false);
}

bool UIPetSkillCard::Fights() const {
  return btMode != BattleMode::None && btMode != BattleMode::Destroy;
}

void UIPetSkillCard::ShowStatus() {
  SetPetStandby(Fights());
  if (btMode != BattleMode::Destroy) return;
  petIcon->node().active(false);
  // onFrame no longer updates the glow in this mode, so it is brought up to date here.
  ShowGlow();
}

void UIPetSkillCard::ShowGlow() {
  const auto pet = CurData();
  const bool ready = pet && pet->CanSkill();
  // Compared with the last state, so the hint comes once when the skill turns ready, not on each
  // call, and not for a pet that uses its skill by itself.
  if (ready && !mWasReady && !pet->autoSkill) UIPetTutControl::ShowTut(&node());
  if (!ready && mWasReady) UIPetTutControl::Hide(&node());
  mWasReady = ready;
  // The glow is loaded when a skill is first ready. The flag is set even if loading fails, so it
  // is tried only once.
  if (ready && !std::exchange(mAbInit, true)) {
    const auto bundle = AssetbundleManager::Instance()->LoadAssetBundleImmediate("cfxgiftglow");
    const Node* const glow = bundle ? bundle->load<Node>("CfxGiftGlow") : nullptr;
    if (glow) {
      mEfInst = Node::instantiate(glow, uiPetRoot);
      mEfInst->localPosition(efPosition);
      mEfInst->localScale(efScale);
    }
  }
  if (mEfInst) mEfInst->active(ready);
}

void UIPetSkillCard::ShowBloodSacrifice() {
  constexpr double together = 0.1;
  if (mBloodSacrificeTime == 0) return;
  if (Clock::realNow() - mFirstBloodSacrificeStart < together) return;
  // Takes the count and resets it for the next group. One kill plays "AnimBloodSacrifice", two
  // play "AnimBloodSacrifice2", and five are capped at 3 and play "AnimBloodSacrifice3".
  const int kills = std::min(std::exchange(mBloodSacrificeTime, 0), 3);
  const std::string name = "AnimBloodSacrifice" + (kills > 1 ? std::to_string(kills) : "");
  auto* const player = node().getOrAdd<ClipPlayer>();
  // A clip is loaded the first time its name is needed and then stays with the player.
  if (!player->state(name)) {
    const auto bundle = AssetbundleManager::Instance()->LoadAssetBundleImmediate("pets/atlasuis");
    Clip* const clip = bundle ? bundle->load<Clip>(name) : nullptr;
    if (!clip) return;
    player->clips.push_back(clip);
  }
  player->state(name)->wrap = Wrap::Once;
  player->play(name);
}

}  // namespace QelPet
