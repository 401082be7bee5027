// Every widget kind, for screens that use most of them.
#pragma once

#include "engine/widgets/Button.h"
#include "engine/widgets/CheckBox.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/Slider.h"
#include "engine/widgets/TextInput.h"
#include "engine/widgets/Tween.h"
#include "engine/widgets/UiCamera.h"
#include "engine/widgets/UiRoot.h"
