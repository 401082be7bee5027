// What a pet can do at its level, row by row; green where the next level gives more.
#pragma once

#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"

class Image;
class Label;
class Slider;

namespace QelPet {
struct PetItem;
}  // namespace QelPet

namespace QelPet {

// A row: a value, and what it becomes.
struct UIPetCultivateLevelDescView_UIPropertyRef {
  // txtName shows the value itself, in white; txtDesc shows the second figure and carries the
  // colour.
  Ref<Label> txtName, txtDesc;

  static void SetPorperty(Label* label, const std::string& text, bool same);
  void SetPropertyName(const std::string& text);
  void SetPropertyDesc(const std::string& text, bool same);
  void SetPropertyEx(const std::string& text, const std::string& description);
  void SetTimePropertyEx(const std::string& text, const std::string& description);
  void SetDesc(const std::string& text, const std::string& description);
  void SetDesc(int number, int change);
  void SetTimeDesc(const std::string& text, const std::string& description);
  DESCRIBED(UIPetCultivateLevelDescView_UIPropertyRef)
};

// One named row. GetProperty compares gname exactly, so case matters.
struct UIPetCultivateLevelDescView_UIUnitGroup {
  std::string gname;
  UIPetCultivateLevelDescView_UIPropertyRef ui;
  DESCRIBED(UIPetCultivateLevelDescView_UIUnitGroup)
};

struct UIPetCultivateLevelDescView_UIGroupPropertyRef {
  Ref<Node> uiRoot;
  std::vector<std::string> propertyNames;
  // Order counts only when two rows share a gname: the first one is then filled and the other
  // never is.
  std::vector<UIPetCultivateLevelDescView_UIUnitGroup> uiProperties;

  UIPetCultivateLevelDescView_UIPropertyRef* GetProperty(const std::string& name);
  void SetProperty(const std::string& name, const std::string& text,
                   const std::string& description);
  void SetTimeProperty(const std::string& name, const std::string& text,
                       const std::string& description);
  DESCRIBED(UIPetCultivateLevelDescView_UIGroupPropertyRef)
};

// Follows one pet at a time. SetData may be called as often as needed, and a change in the pet
// redraws both groups in full instead of single rows.
class UIPetCultivateLevelDescView : public Component, public Gof::IQelObserver {
 public:
  // The rows are looked up by string and not by these numbers, so the order here has no effect on
  // what is drawn.
  enum class DescPrtSk : int {
    rtAtk = 0,
    rtHp = 1,
    rtArmor = 2,
    rtHeroAttack = 3,
    rtDuration = 4,
    rtSkill = 5,
    rtCd = 6,
    rtAtkHp = 7,
    rtAtkCd = 8
  };
  enum class TitlePrtSk : int { rtAt = 0, rtDt = 1, rtSkill = 2, rtFavorHero = 3 };
  using UIPropertyRef = UIPetCultivateLevelDescView_UIPropertyRef;
  using UIUnitGroup = UIPetCultivateLevelDescView_UIUnitGroup;
  using UIGroupPropertyRef = UIPetCultivateLevelDescView_UIGroupPropertyRef;

  // Title rows use their first column only; description rows use both.
  UIGroupPropertyRef groupTitle, groupDesc;
  Ref<Node> uiRoot;
  // Has to be bound, since SetTitleProperties uses it without a test. By contrast txtLv, sprBg and
  // sprSkill may stay empty.
  Ref<Slider> txtExpBar;
  Ref<Label> txtLv;
  Ref<Image> sprBg, sprSkill;
  Ref<Label> txtSkill, txtAtkVal, txtSkillDesc;

  void SetData(const std::shared_ptr<PetItem>& pet);
  void OnDataChanged() override;
  void RefreshUI();

 private:
  // From here on the setters need a non-null mData, so reach them through RefreshUI.
  void SetTitleProperties();
  void SetDescProperties();
  void SetBattleDesc();
  void SetSkillDesc();
  void SetAtkExtraDesc();

  // Null until the first SetData. Shared ownership keeps the pet alive for as long as it is shown.
  std::shared_ptr<PetItem> mData;
  DESCRIBED(UIPetCultivateLevelDescView)
};

}  // namespace QelPet
