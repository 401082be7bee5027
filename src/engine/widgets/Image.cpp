#include "engine/widgets/Image.h"

DESCRIBE(Image, Widget) { PARTS(atlas, mode, autoAtlas); }

void Image::picture(std::string /*name*/) { NOT_BUILT(); }

void Image::fill(float /*share*/) { NOT_BUILT(); }

void Image::naturalSize() { NOT_BUILT(); }

Delegate<void(Image&, const std::string&)>& Image::pictureHook() { NOT_BUILT(); }

void Image::draw(Canvas& /*canvas*/, const Camera& /*camera*/) { NOT_BUILT(); }

DESCRIBE_ENUM(Image::Mode) { MEMBERS(Plain, Sliced, Filled, FilledUpwards, FilledRound); }

DESCRIBE(TextureImage, Widget) { PARTS(texture, material, source); }

void TextureImage::naturalSize() { NOT_BUILT(); }

void TextureImage::draw(Canvas& /*canvas*/, const Camera& /*camera*/) { NOT_BUILT(); }

DESCRIBE(FrameAnimation, Component) { PARTS(pictures, framesPerSecond, index); }

void FrameAnimation::restart() { NOT_BUILT(); }

void FrameAnimation::onLateFrame() { NOT_BUILT(); }
