using System.Reflection;

namespace Quarnvale.Engine;

/// <summary>Live copies of what an object looks like, for icons and overlays. Its behaviour stays behind.</summary>
public static class ModelCopy
{
    /// <summary>What a copy takes over, by class: everything that can be read and set. Looked up once a class.</summary>
    private static readonly Dictionary<Type, PropertyInfo[]> Properties = [];

    /// <summary>
    /// A sleeping copy of the whole tree with its places, meshes, pictures, texts, lights, outlines and animators as they are
    /// now. Materials stay shared.
    /// </summary>
    public static GameObject CopyLook(this GameObject original)
    {
        var copy = original.Transform is RectTransform ? GameObject.NewRect(original.Name) : new GameObject(original.Name);
        (copy.Tag, copy.Layer) = (original.Tag, original.Layer);
        copy.SetActive(original.ActiveSelf);
        CopyPlace(original.Transform, copy.Transform);
        for (var i = 0; i < original.Components.Count; i++)
            if (IsLook(original.Components[i]))
                copy.Add(Copy(original.Components[i]));
        for (var i = 0; i < original.Transform.ChildCount; i++)
            copy.Transform.Hang(original.Transform.Child(i).GameObject.CopyLook());
        return copy;
    }

    private static bool IsLook(Component component) =>
        component is Renderer or Graphic or GraphicOutline or Outline or Light or ParticleEffect or Animator or OpacityGroup;

    private static Component Copy(Component original)
    {
        var copy = (Component)Activator.CreateInstance(original.GetType())!;
        foreach (var property in PropertiesOf(original.GetType()))
            property.SetValue(copy, property.GetValue(original));
        if (copy is Animator animator)
            animator.TakeOver((Animator)original);
        return copy;
    }

    private static PropertyInfo[] PropertiesOf(Type type)
    {
        if (!Properties.TryGetValue(type, out var properties))
            Properties[type] = properties = [.. type.GetProperties().Where(property => property.GetSetMethod() is not null)];
        return properties;
    }

    private static void CopyPlace(Transform from, Transform to)
    {
        (to.LocalPosition, to.LocalEulerAngles, to.LocalScale) = (from.LocalPosition, from.LocalEulerAngles, from.LocalScale);
        if (from is not RectTransform fromRect || to is not RectTransform toRect)
            return;
        (toRect.AnchorMin, toRect.AnchorMax, toRect.Pivot) = (fromRect.AnchorMin, fromRect.AnchorMax, fromRect.Pivot);
        (toRect.AnchoredPosition, toRect.SizeDelta) = (fromRect.AnchoredPosition, fromRect.SizeDelta);
    }
}
