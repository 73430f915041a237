/*
 * Carries nothing but its type, by which a handler can tell it apart.
 */
namespace Quarnvale.Desktop;

internal sealed class NoWindowException : Exception;
