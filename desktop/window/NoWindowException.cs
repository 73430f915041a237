namespace Quarnvale.Desktop;

internal sealed class NoWindowException() : Exception("No window can be opened here: the game needs a screen and OpenGL 3.3.");
