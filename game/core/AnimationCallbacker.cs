/*
 * Passes each call on to the delegate that takes the same kind of argument. While a delegate is
 * unset its method does nothing, so a clip may fire events before anything is bound.
 */
namespace Quarnvale;

/// <summary>Lets events of a clip call what its scene has bound.</summary>
public sealed class AnimationCallbacker : Component
{
    public Action? callbackNormal;
    public Action<float>? callbackFloat;
    public Action<bool>? callbackBool;
    public Action<int>? callbackInt;
    public Action<string>? callbackString;

    public void CallbackNormal() => callbackNormal?.Invoke();

    public void CallbackFloat(float value) => callbackFloat?.Invoke(value);

    public void CallbackBool(bool value) => callbackBool?.Invoke(value);

    public void CallbackInt(int value) => callbackInt?.Invoke(value);

    public void CallbackString(string value) => callbackString?.Invoke(value);
}
