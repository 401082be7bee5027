// A row of the building info panel: icon, name with values, a bar for the value and, in previews of
// an upgrade, one for the next value. The functions that create rows also word and fill them, so
// that every kind of building shows its values the same way.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;

class BuildingInfoAttriBar : public Component {
 public:
  Ref<Image> icon;  // its picture's name tells the rows of a panel apart
  Ref<Label> description;
  Ref<Image> progressBar, progressBarInc;

  void Init(const std::string& iconName, const std::string& descrpiton, float progressRate);
  void Init(const std::string& iconName, const std::string& descrpiton, float progressRate,
            float progressRateInc);
  void Show(const std::string& attrName, int currentValue, int maxValue);  // "name:5/10"

  // "descrpiton"
  static Ref<BuildingInfoAttriBar> CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                                  const std::string& iconName,
                                                  const std::string& descrpiton,
                                                  float progressRate);
  static Ref<BuildingInfoAttriBar> CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                                  const std::string& iconName,
                                                  const std::string& descrpiton, float progressRate,
                                                  float progressRateInc);
  // "name:5", "name:5suffix"
  static Ref<BuildingInfoAttriBar> CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                                  const std::string& iconName,
                                                  const std::string& attrName, int currentValue,
                                                  float progressRate,
                                                  const std::string& suffix = "");
  // "name:5/10", "name:5suffix"
  static Ref<BuildingInfoAttriBar> CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                                  const std::string& iconName,
                                                  const std::string& attrName, int currentValue,
                                                  int maxValue);
  static Ref<BuildingInfoAttriBar> CreateInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                                  const std::string& iconName,
                                                  const std::string& attrName, int currentValue,
                                                  int maxValue, const std::string& surffix);
  // "name:5+2suffix"
  static Ref<BuildingInfoAttriBar> CreateUpgradeInstance(BuildingInfoAttriBar* prefab, Node* parent,
                                                         const std::string& iconName,
                                                         const std::string& attrName,
                                                         int currentValue, int nextValue,
                                                         int maxValue,
                                                         const std::string& surffix = "");
  static float GetRate(int currentValue, int maxValue);

 private:
  static Ref<BuildingInfoAttriBar> Internal_CreateInstance(BuildingInfoAttriBar* prefab,
                                                           Node* parent);
  DESCRIBED(BuildingInfoAttriBar)
};
