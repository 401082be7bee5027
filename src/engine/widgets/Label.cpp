#include "engine/widgets/Label.h"

DESCRIBE(Label, Widget) { PARTS(font, markup, lineWidth, lineLimit, outline); }

void Label::text(std::string /*text*/) { NOT_BUILT(); }

float Label::letterSize() const { NOT_BUILT(); }

void Label::letterSize(float /*size*/) { NOT_BUILT(); }

Vec2 Label::relativeSize() const { NOT_BUILT(); }

Vec2 Label::printedSize() const { NOT_BUILT(); }

std::string Label::linkAt(Vec3 /*world*/) const { NOT_BUILT(); }

std::string Label::withoutMarkup(std::string_view /*text*/) { NOT_BUILT(); }

void Label::draw(Canvas& /*canvas*/, const Camera& /*camera*/) { NOT_BUILT(); }
