/*
 * Tells whether a font has a letter, and after a pause logs the scene's labels and drops the
 * texture copies.
 */
#include "ui/texts_and_pictures/DynamicStrokeFont.h"

#include "core/logs/ZVGdb.h"
#include "engine/draw/Font.h"
#include "engine/draw/TextureCopies.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/widgets/Label.h"

DESCRIBE(DynamicStrokeFont, DataAsset) { FIELDS(m_Font, m_Size, m_StrokeWidth); }

// With no font set, the standard one answers.
bool DynamicStrokeFont::HasCharacter(char32_t letter) const {
  return (m_Font ? m_Font : Font::standard())->has(letter);
}

DESCRIBE(UIDynamicFontPlugins, Component) {}

void UIDynamicFontPlugins::onPause(bool paused) {
  // The call that begins a pause does nothing; the work waits for the return.
  if (paused) return;
  for (const Label* const label : Scene::all<Label>()) {
    ZVTools::ZVGdb::L(label->node().name + "==>" + label->text());
  }
  TextureCopies::clear();  // they are made again from what is at hand
}
