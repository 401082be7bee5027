// A card of the layout editor: the buildings of one kind, level and rune that are not placed yet.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;
class Qk2PlixSpriteMapper;
namespace ZVTools {
struct VirtualSceneSimulator_BuildCardData;
}

namespace QuvUI {

class UIBuildCard : public Component {
 public:
  using CardDlg = Delegate<void(UIBuildCard* card)>;
  using BuildCardData = ZVTools::VirtualSceneSimulator_BuildCardData;

  Ref<Image> sprBg;
  Ref<Node> iconRoot;
  Ref<Label> txtNum;
  Vec3 iconSize;  // the box into which the icon fits

  void Init(const std::shared_ptr<BuildCardData>& data, const CardDlg& callback);
  void RefreshUI();
  void OnClick();
  void OnSelected();
  void OnUnselected();
  const std::shared_ptr<BuildCardData>& CardData() const { return mData; }

 private:
  bool mIsSelected = false;
  Ref<Qk2PlixSpriteMapper> spriteMapper;
  Ref<Node> goIcon;
  std::shared_ptr<BuildCardData> mData;
  CardDlg mDlgClick;
  DESCRIBED(UIBuildCard)
};

}  // namespace QuvUI
