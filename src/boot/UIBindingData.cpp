#include "boot/UIBindingData.h"

DESCRIBE(UIBindingData, Component) {}

DESCRIBE(UIEmailData, UIBindingData) {}

DESCRIBE(UILgoinData, UIBindingData) {}

DESCRIBE(UIRegisterData, UIBindingData) {}
