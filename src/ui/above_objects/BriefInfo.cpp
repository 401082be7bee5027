/*
 * Places texts and an arrow above objects in the world. Each Init gets a ui only when it holds
 * none, stores the height offset and asks to be active from the next frame. UpdateWorldPos then
 * works out the place, higher when a bar shows on the same object. BriefInfo corrects the screen
 * position after the base has done its frame. Clear drops the labels with the ui, so that the next
 * Init finds them anew.
 */
#include "ui/above_objects/BriefInfo.h"

#include "engine/object/Node.h"
#include "l10n/LangMappingKeys.h"
#include "ui/above_objects/HealthBar.h"
#include "ui/above_objects/ObjectUI.h"
#include "ui/above_objects/ResearchBar.h"
#include "ui/above_objects/TrainingBar.h"
#include "ui/above_objects/UIExpBar.h"
#include "ui/above_objects/UpdateObjectNameLabel.h"
#include "ui/above_objects/UpgradeBar.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/texts_and_pictures/UISpriteAnimationEx.h"

DESCRIBE(BriefInfo, QELObjectUI) {}

// Bars are components of the same object; one that is absent counts the same as one that is
// inactive.
template <class Bar>
static bool shows(const Component& beside) {
  const Bar* const bar = beside.get<Bar>();
  return bar && bar->active();
}

void BriefInfo::Init(float yOffset, const std::string& name, int level) {
  if (!mObjectUI) InitObjectUI(ObjectUIType::BriefInfo);
  mYOffset = yOffset;
  mActiveNextFrame = true;
  // InitObjectUI can leave this null; the offset is kept all the same.
  if (!mObjectUI) return;
  if (!mNameLabel) mNameLabel = mObjectUI->ui->find<UILabelEx>("Name");
  if (!mLevelLabel) mLevelLabel = mObjectUI->ui->find<UILabelEx>("Level");
  if (mNameLabel) mNameLabel->localizationId(name);
  if (!mLevelLabel) return;
  const std::string word = Conf::LangMappingKeys::IBI_LEVEL();
  // Level 0 leaves the label empty; level 3 gives the translated word, a space and 3.
  mLevelLabel->text(level == 0 ? "" : word + " " + std::to_string(level));
  // The label's own component keeps a level too and handles language changes, so it must learn the
  // new number.
  if (auto* const updated = mLevelLabel->get<UpdateObjectLevelLabel>()) updated->level = level;
}

void BriefInfo::SetInfoDesc(const std::string& desc) {
  if (mLevelLabel) mLevelLabel->text(desc);
}

bool BriefInfo::aboveBar() const {
  return shows<UpgradeBar>(*this) || shows<TrainingBar>(*this) || shows<ResearchBar>(*this) ||
         shows<UIExpBar>(*this);
}

// With an offset of 2 the text stands 2 above the object, or 3.8 while one of the four bars shows.
void BriefInfo::UpdateWorldPos() {
  mPos = node().position() + Vec3(0, mYOffset + (aboveBar() ? 1.8f : 0), 0);
}

// Of a building in the middle of the lower edge it stays above the name that the HUD shows there.
// At the upper edge it gives way to the bar of its building.
void BriefInfo::onFrame() {
  QELObjectUI::onFrame();
  if (!active()) return;
  // Read before StayBelowHud, which may move the ui; the difference tells how far it was pushed
  // down. At scale 1 a push of 20 exceeds the gap of 15, so the text gives way to a bar.
  const float wanted = mObjectUI->ui->localPosition().y;
  StayBelowHud();
  constexpr float name = 190, building = 160, gap = 15;  // heights
  const float lowest = name - float(mUICameraHeight()) / 2;
  const Vec3 place = mObjectUI->ui->localPosition();
  if (aboveBar() && wanted > place.y + gap * mObjectUI->ui->localScale().y) {
    mObjectUI->ui->localScale({});
  } else if (std::abs(place.x) < 210 && place.y < lowest && place.y > lowest - building) {
    // Heights count from the middle of the screen. For a camera height of 640 lowest is -130, so a
    // text between -290 and -130 and less than 210 from the centre is lifted to -130.
    mObjectUI->ui->localPosition({place.x, lowest, place.z});
  }
}

void BriefInfo::Clear() {
  QELObjectUI::Clear();
  mNameLabel = nullptr;
  mLevelLabel = nullptr;
}

void TargetArrow::Init(float yOffset) {
  if (!mObjectUI) {  // the one it had goes on for others
    InitObjectUI(ObjectUIType::TargetArrow);
    mAnim = mObjectUI ? mObjectUI->ui->firstBelow<UISpriteAnimationEx>(true) : nullptr;
  }
  // Done on each Init, even with a ui it already had, so the animation starts over for the new
  // target.
  if (mAnim) {
    mAnim->RegisterOwner(this);
    mAnim->restart();
  }
  mActiveNextFrame = true;
  mYOffset = 0.4f * yOffset;
}

void HeroName::Init(float yOffset, const std::string& name) {
  if (!mObjectUI) InitObjectUI(ObjectUIType::HeroName);
  mYOffset = yOffset;
  mActiveNextFrame = true;
  if (!mObjectUI) return;
  if (!mNameLabel) mNameLabel = mObjectUI->ui->find<UILabelEx>("Name");
  // The parameter hides the method of the same name, hence this->.
  this->name(name);
}

// Has no effect before Init has found the label. The text is shown as given, not looked up as a
// key like the name in BriefInfo.
void HeroName::name(const std::string& name) {
  if (mNameLabel) mNameLabel->text(name);
}

void HeroName::UpdateWorldPos() {
  mPos = node().position() + Vec3(0, mYOffset + (shows<HealthBar>(*this) ? 0.5f : 0), 0);
}

void HeroName::Clear() {
  QELObjectUI::Clear();
  mNameLabel = nullptr;
}

DESCRIBE(TargetArrow, QELObjectUI) {}

DESCRIBE(HeroName, QELObjectUI) {}
