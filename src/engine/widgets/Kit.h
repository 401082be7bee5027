// The plain look of all windows: plates, buttons, fields, bars and captions. Buttons of template
// files without a picture are put together from it.
// Its pictures are in the atlas "Kit", which a folder of real ones may replace.
//
// Places and sizes are in UI units, from the middle of the node above, also when that is a widget
// and so has its own size as scale.
#pragma once

#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"

namespace kit {

// Ink on parchment; buttons are green in a light rim, with an outlined caption.
inline constexpr Color text{0.27f, 0.17f, 0.10f, 1}, gold{0.62f, 0.25f, 0.12f, 1},
    frame{0.95f, 0.88f, 0.74f, 1}, inset{0.88f, 0.78f, 0.61f, 1}, raised{0.98f, 0.94f, 0.84f, 1},
    action{0.40f, 0.62f, 0.27f, 1}, light{1, 0.98f, 0.92f, 1}, filled{0.45f, 0.70f, 0.30f, 1},
    rim{0.98f, 0.89f, 0.65f, 1}, outline{0.23f, 0.14f, 0.08f, 1};

inline constexpr float textSize = 19, titleSize = 26;

// Frame, Button, Tab, Slot, Pill, Flat, Shadow, Check, Cross; drawn when first asked for.
Ref<Atlas> atlas();
Node& node(Node& above, const std::string& name, Vec2 at, Vec2 size = {1, 1});
Image& picture(Node& above, const std::string& name, std::string_view picture, Vec2 at, Vec2 size,
               Color color);
Label& label(Node& above, const std::string& name, const std::string& text, Vec2 at, float size,
             Color color, Pivot pivot = Pivot::Center);

Vec2 buttonSize(const std::string& caption);
// Makes a plain node a button: a plate with a rim, a caption on it and a collider of that size.
void makeButton(Node& node, const std::string& caption, Vec2 size);
// Gives a node of the kit, or any node whose collider a picture fills, another size.
void resize(Node& node, Vec2 size);

}  // namespace kit
