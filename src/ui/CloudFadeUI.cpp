#include "ui/CloudFadeUI.h"

DESCRIBE(CloudFadeUI, Component) {}
