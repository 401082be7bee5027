/*
 * Fills a card with a picture, a count and level stars. Init stores the id and passes the rest to
 * UpdateData; UpdateCount can also be called alone when only the number changes.
 */
#include "base_ui/training/MagicCard_Complete.h"

#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"

DESCRIBE(MagicCard_Complete, Component) { PARTS(m_Count, m_LevelStars, m_Icon, m_Background); }

void MagicCard_Complete::Init(int id, int count, int level, const std::string& name) {
  mId = id;
  UpdateData(count, level, name);
}

void MagicCard_Complete::UpdateData(int count, int level, const std::string& name) {
  UpdateCount(count);
  m_Icon->picture(name);
  // Follows the picture, since the size comes from it.
  m_Icon->naturalSize();
  // Level 3 shows stars 0 to 2 and hides the others.
  for (int i = 0; i < m_LevelStars.size(); ++i) m_LevelStars[i]->active(i < level);
}

void MagicCard_Complete::UpdateCount(int count) {
  // At 0 the count is hidden and the card turns grey.
  m_Count->node().active(count >= 1);
  m_Count->text(fmt::format("X{}", count));
  m_Icon->grey = m_Background->grey = count >= 1 ? 0 : 1;
}

void MagicCard_Complete::SetLayer(const std::string& layerName) {
  SetLayer(Layers::number(layerName));
}

void MagicCard_Complete::SetLayer(int layer) { node().setLayer(layer); }
