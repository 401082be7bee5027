/*
 * Describes the font asset with its three fields, and a component that has a pause hook.
 */
#include "ui/DynamicStrokeFont.h"

DESCRIBE(DynamicStrokeFont, DataAsset) { FIELDS(m_Font, m_Size, m_StrokeWidth); }

// A char32_t holds any Unicode code point, so one letter never has to be split into a pair.
bool DynamicStrokeFont::HasCharacter(char32_t /*letter*/) const { NOT_BUILT(); }

DESCRIBE(UIDynamicFontPlugins, Component) {}

void UIDynamicFontPlugins::onPause(bool /*paused*/) { NOT_BUILT(); }
