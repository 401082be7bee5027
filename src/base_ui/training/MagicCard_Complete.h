// A spell that is ready, with its number. At 0 it is grey.
#pragma once

#include "engine/object/Component.h"

class Image;
class Label;
class Node;

class MagicCard_Complete : public Component {
 public:
  Ref<Label> m_Count;
  Array<Ref<Node>> m_LevelStars;
  Ref<Image> m_Icon, m_Background;

  void Init(int id, int count, int level, const std::string& name);
  void UpdateData(int count, int level, const std::string& name);
  void UpdateCount(int count);
  void SetLayer(const std::string& layerName);  // with everything below it
  void SetLayer(int layer);
  int GetItemId() const { return mId; }

 private:
  int mId = 0;
  DESCRIBED(MagicCard_Complete)
};
