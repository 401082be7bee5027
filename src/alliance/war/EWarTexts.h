// What the screens of the alliance war show in the same way.
#pragma once

class Image;
class Label;
class Node;
namespace EWarData {
struct CalendarState;
struct UnionData;
}  // namespace EWarData

namespace EWar {

struct EWarResultUI_UIResRef;

struct EWarTexts {
  // Until that phase; none leaves the label as it is.
  static void CountDown(Label& label, const char* prefix,
                        const std::shared_ptr<EWarData::CalendarState>& until);
  static void ShowTeam(Label& name, Image& flag, const EWarData::UnionData& team);
  static void ShowFlag(Image& image, int flag);
  static void ShowPlayer(Label& label, int index, const std::string& nickname);  // "3. Cato"
  static void ShowResources(const EWarResultUI_UIResRef& labels, int gold, int oil, int iron);
  static void ShowStars(const std::vector<Ref<Image>>& stars, int won);  // the others are grey
  static void ShowFirst(const std::vector<Ref<Node>>& marks, int count);
  // Opens the rules in front of a screen.
  static void OpenIntro(const Node& screen);
};

}  // namespace EWar
