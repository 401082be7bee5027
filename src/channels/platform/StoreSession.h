// What stores have in common whatever their SDK: how the game asks our own services, and how it
// ends a session when the player's account in the store is another one or gone.
#pragma once

class Form;
class Routine;

namespace QuvSP {

// Posts the form up to five times. The reply stays empty when the service cannot be reached.
Routine postToService(std::string url, std::shared_ptr<Form> form, std::string& reply);

void tellOfClosing();                                        // "The game will close"
void leaveSession();                                         // ends the link and forgets the player
Routine closeGame(float delay, std::string restarter = "");  // a native target that can restart it
void askToQuit(const Delegate<void(bool ok)>& answer);

}  // namespace QuvSP
