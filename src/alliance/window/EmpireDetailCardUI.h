// The base of rows that show an alliance or a player: name, points, level, banner or portrait.
#pragma once

#include "engine/object/Component.h"

class EmpireAndRankUI;
class Image;
class Label;
class Node;

class EmpireDetailCardUI : public Component {
 public:
  Ref<Label> m_EmpirePoint, m_LblLevel;
  Ref<Image> m_EmpireIcon;  // may be missing
  Ref<Label> m_MainName;
  Ref<Node> AvatarPanel;

  // Without a banner's picture the icon hides.
  void Init(const std::string& name, const std::string& banner, int level, int point,
            EmpireAndRankUI* hub);
  void SetPlayerAvatar(int avatar, int frame);

 protected:
  struct Moves {
    const Ref<Image>& keep;
    const Ref<Image>& rise;
    const Ref<Label>& riseBy;
    const Ref<Image>& fall;
    const Ref<Label>& fallBy;
  };
  static void ShowMove(int rank, int oldRank, const Moves& moves);
  static void ShowMedal(Image& medal, int rank);
  static float EndOf(const Label& line);

  Ref<EmpireAndRankUI> mMessageReceiver;
  DESCRIBED(EmpireDetailCardUI)
};
