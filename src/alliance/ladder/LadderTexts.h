// What the views of the ladder say in the same way about a level.
#pragma once

class Label;
struct LadderConfig;

struct LadderTexts {
  static std::shared_ptr<LadderConfig> Level(int level);  // none when there is no such level
  static std::string Name(const LadderConfig& level);     // with its place on its ladder
  // The label of gold hides with its frame when there is none.
  static void ShowBonus(const LadderConfig& level, Label& gold, Label& food);
  // The gems for reaching a level; none hides the label with its frame.
  static void ShowPromotion(int gems, Label& label);
};
