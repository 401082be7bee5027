#include "alliance/SubPopupUpwardsUI.h"

DESCRIBE(SubPopupUpwardsUI, Component) {}

DESCRIBE_ENUM(SubPopupUpwardsUI::DataState) { MEMBERS(); }
