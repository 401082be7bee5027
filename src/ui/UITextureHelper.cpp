#include "ui/UITextureHelper.h"

DESCRIBE(UITextureHelper, Component) {}

DESCRIBE_ENUM(UITextureHelper::ImgMode) { MEMBERS(); }
