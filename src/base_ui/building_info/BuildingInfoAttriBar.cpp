/*
 * Builds rows in two stages: Internal_CreateInstance copies the prefab under a parent, then Init
 * or Show writes the text and sets the bars. The functions in between word the text and work out
 * the rates, then hand on to a simpler overload. A number with a maximum and a number with a
 * finished rate differ in int against float alone, so the type of the argument decides which is
 * meant. Placing the rows below each other is left to the caller.
 */
#include "base_ui/building_info/BuildingInfoAttriBar.h"

#include "boot/start/ServerConfig.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/Labelled.h"

DESCRIBE(BuildingInfoAttriBar, Component) { PARTS(icon, description, progressBar, progressBarInc); }

using Row = Ref<BuildingInfoAttriBar>;

// "Hit points:", with a blank on the sites of the web portals.
static std::string label(const std::string& name) {
  // Sites 100, 101 and 102 get the blank; 99 and 103 do not.
  const int site = ServerConfig::IntSiteID();
  return labelled(name) + (site >= 100 && site <= 102 ? " " : "");
}

// Hides the second bar, so a row filled by this overload shows no next value even if the prefab
// has that bar switched on.
void BuildingInfoAttriBar::Init(const std::string& iconName, const std::string& descrpiton,
                                float progressRate) {
  icon->picture(iconName);
  icon->naturalSize();
  description->text(descrpiton);
  progressBar->fill(progressRate);
  progressBarInc->node().active(false);
}

void BuildingInfoAttriBar::Init(const std::string& iconName, const std::string& descrpiton,
                                float progressRate, float progressRateInc) {
  Init(iconName, descrpiton, progressRate);
  // Has to follow the shorter Init, which has just switched this bar off.
  progressBarInc->node().active(true);
  progressBarInc->fill(progressRateInc);
}

// Replaces the whole description, so anything appended to it before is lost. The icon and the
// second bar stay as they are.
void BuildingInfoAttriBar::Show(const std::string& attrName, int currentValue, int maxValue) {
  description->text(fmt::format("{}{}/{}", label(attrName), currentValue, maxValue));
  progressBar->fill(GetRate(currentValue, maxValue));
}

Row BuildingInfoAttriBar::CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                         const std::string& iconName, const std::string& descrpiton,
                                         float progressRate) {
  const Row made = Internal_CreateInstance(prefab, parent);
  made->Init(iconName, descrpiton, progressRate);
  return made;
}

Row BuildingInfoAttriBar::CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                         const std::string& iconName, const std::string& descrpiton,
                                         float progressRate, float progressRateInc) {
  const Row made = Internal_CreateInstance(prefab, parent);
  made->Init(iconName, descrpiton, progressRate, progressRateInc);
  return made;
}

Row BuildingInfoAttriBar::CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                         const std::string& iconName, const std::string& attrName,
                                         int currentValue, float progressRate,
                                         const std::string& suffix) {
  return CreateInstance(prefab, parent, iconName,
                        label(attrName) + std::to_string(currentValue) + suffix, progressRate);
}

// The row starts with an empty text and an empty bar, which Show then fills; this keeps the "5/10"
// wording in one place.
Row BuildingInfoAttriBar::CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                         const std::string& iconName, const std::string& attrName,
                                         int currentValue, int maxValue) {
  const Row made = CreateInstance(prefab, parent, iconName, "", 0.0f);
  made->Show(attrName, currentValue, maxValue);
  return made;
}

Row BuildingInfoAttriBar::CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                         const std::string& iconName, const std::string& attrName,
                                         int currentValue, int maxValue,
                                         const std::string& surffix) {
  // The maximum goes into the bar alone, not into the text. GetRate gives a float, which picks the
  // overload that takes a rate and a suffix.
  return CreateInstance(prefab, parent, iconName, attrName, currentValue,
                        GetRate(currentValue, maxValue), surffix);
}

Row BuildingInfoAttriBar::CreateUpgradeInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                                const std::string& iconName,
                                                const std::string& attrName, int currentValue,
                                                int nextValue, int maxValue,
                                                const std::string& surffix) {
  // For 5 now, 7 next and 10 at most the text is "name:5+2" and the bars stand at 0.5 and 0.7.
  // When the value stays the same or falls, the "+" part is left out, but the second bar is still
  // shown.
  const int gain = nextValue - currentValue;
  const std::string text = label(attrName) + std::to_string(currentValue) +
                           (gain >= 1 ? fmt::format("+{}", gain) : "") + surffix;
  return CreateInstance(prefab, parent, iconName, text, GetRate(currentValue, maxValue),
                        GetRate(nextValue, maxValue));
}

// Casts before dividing, since 5 / 10 in whole numbers would be 0. A maximum of 0 gives an empty
// bar instead of a division by zero. The result is not limited: 12 of 10 gives 1.2.
float BuildingInfoAttriBar::GetRate(int currentValue, int maxValue) {
  return maxValue == 0 ? 0 : static_cast<float>(currentValue) / static_cast<float>(maxValue);
}

Row BuildingInfoAttriBar::Internal_CreateInstance(BuildingInfoAttriBar* prefab, Node* parent) {
  Node* made = Node::instantiate(&prefab->node(), parent);
  // Position and scale are reset so that the row starts from the parent's origin at full size,
  // whatever the prefab had. It is switched on because the copy may come from a prefab that is
  // switched off.
  made->localPosition({});
  made->localScale(Vec3::one());
  made->active(true);
  return made->get<BuildingInfoAttriBar>();
}
