namespace Quarnvale.Engine;

/// <summary>
/// A named thing with a place and components. A new one sleeps: no hook runs until it, or the tree it stands in, is put
/// into the world with <see cref="World.Add"/>.
/// </summary>
public sealed class GameObject
{
    private readonly List<Component> components = [];
    private bool activeSelf = true;
    private bool inWorld;

    public GameObject(string name, params ReadOnlySpan<Component> components)
    {
        Name = name;
        Transform = new Transform(this);
        foreach (var component in components)
            Add(component);
    }

    private GameObject(string name, Func<GameObject, Transform> makeTransform)
    {
        Name = name;
        Transform = makeTransform(this);
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>0 to 31; cameras choose by it what they draw.</summary>
    public int Layer { get; set; }

    /// <summary>Goes over to the next scene, with everything under it. Counts on objects without a parent.</summary>
    public bool SurvivesScenes { get; set; }

    public Transform Transform { get; }

    /// <summary>The place of an interface object, made with <see cref="NewRect"/>.</summary>
    public RectTransform Rect => (RectTransform)Transform;

    public IReadOnlyList<Component> Components => components;

    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own flag; <see cref="ActiveInHierarchy"/> also asks its parents and whether it stands in the world.</summary>
    public bool ActiveSelf => activeSelf;

    public bool ActiveInHierarchy { get; private set; }

    /// <summary>Names from the top of the tree, for the log.</summary>
    public string Path => Transform.Parent is { } parent ? $"{parent.GameObject.Path}/{Name}" : Name;

    internal bool InWorld => inWorld;

    /// <summary>An interface object: a rectangle with anchors, pivot, position and size.</summary>
    public static GameObject NewRect(string name) => new(name, owner => new RectTransform(owner));

    /// <summary>The first active object of that name in the world, or nothing.</summary>
    public static GameObject? Find(string name) => World.Find(name);

    /// <summary>Adds a component; on an awake object it wakes before this returns.</summary>
    public T Add<T>() where T : Component, new() => Add(new T());

    /// <inheritdoc cref="Add{T}()"/>
    public T Add<T>(T component) where T : Component
    {
        component.AttachTo(this);
        components.Add(component);
        if (ActiveInHierarchy)
            component.WakeUp();
        return component;
    }

    /// <summary>The first component of that type, or nothing.</summary>
    public T? Get<T>() where T : class
    {
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T wanted)
                return wanted;
        return null;
    }

    /// <summary>The first component of that type here or below, depth first; inactive objects only when asked for.</summary>
    public T? GetInChildren<T>(bool includeInactive = true) where T : class
    {
        if (!includeInactive && !activeSelf)
            return null;
        if (Get<T>() is { } own)
            return own;
        for (var i = 0; i < Transform.ChildCount; i++)
            if (Transform.Child(i).GameObject.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>The first component of that type here or above.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? Transform.Parent?.GameObject.GetInParents<T>();

    /// <summary>Every component of that type here and below, depth first.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = true) where T : class
    {
        var found = new List<T>();
        GetAllInChildren(found, includeInactive);
        return found;
    }

    /// <inheritdoc cref="GetAllInChildren{T}(bool)"/>
    public void GetAllInChildren<T>(List<T> found, bool includeInactive = true) where T : class
    {
        if (!includeInactive && !activeSelf)
            return;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T wanted)
                found.Add(wanted);
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.Child(i).GameObject.GetAllInChildren(found, includeInactive);
    }

    /// <summary>The first descendant of exactly that name, depth first, inactive ones included.</summary>
    public GameObject? FindChild(string name)
    {
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.Child(i).GameObject;
            if (child.Name == name)
                return child;
            if (child.FindChild(name) is { } found)
                return found;
        }
        return null;
    }

    public void SetActive(bool active)
    {
        if (activeSelf == active || IsDestroyed)
            return;
        activeSelf = active;
        RefreshActive();
    }

    public void SetLayerOfTree(int layer)
    {
        Layer = layer;
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.Child(i).GameObject.SetLayerOfTree(layer);
    }

    /// <summary>
    /// Takes effect at once for every reader: <see cref="Existence"/> answers no from now on, for the whole tree. Then all of
    /// it is disabled, then all of it gets its last hook; parents first.
    /// </summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        MarkDestroyed();
        if (Transform.Parent is null)
            World.Forget(this);
        else
            Transform.LeaveParent();
        SwitchOffTree();
        EndTree();
    }

    internal void Detach(Component component) => components.Remove(component);

    /// <summary>Called when the tree's root enters the world, or a sleeping tree is hung under something that stands there.</summary>
    internal void EnterWorld()
    {
        MarkInWorld();
        RefreshActive();
    }

    internal void MarkInWorld()
    {
        inWorld = true;
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.Child(i).GameObject.MarkInWorld();
    }

    /// <summary>Wakes, enables or disables this tree after a flag or a parent changed: parents first, component by component.</summary>
    internal void RefreshActive()
    {
        var active = inWorld && activeSelf && !IsDestroyed && (Transform.Parent?.GameObject.ActiveInHierarchy ?? true);
        if (active == ActiveInHierarchy)
            return;
        ActiveInHierarchy = active;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (active && !component.IsAwake)
                component.WakeUp();
            else
                component.RefreshRunning();
            // A hook may destroy or switch this object: then what follows is already done, or must not happen.
            if (IsDestroyed || ActiveInHierarchy != active)
                return;
            // A hook may also add and remove components: start over, what is done is not done again.
            if (i >= components.Count || components[i] != component)
                i = -1;
        }
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.Child(i);
            child.GameObject.RefreshActive();
            if (IsDestroyed || ActiveInHierarchy != active)
                return;
            if (i >= Transform.ChildCount || Transform.Child(i) != child)
                i = -1;
        }
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        ActiveInHierarchy = false;
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.Child(i).GameObject.MarkDestroyed();
    }

    private void SwitchOffTree()
    {
        for (var i = 0; i < components.Count; i++)
            components[i].SwitchOff();
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.Child(i).GameObject.SwitchOffTree();
    }

    private void EndTree()
    {
        for (var i = 0; i < components.Count; i++)
            components[i].End();
        for (var i = 0; i < Transform.ChildCount; i++)
            Transform.Child(i).GameObject.EndTree();
    }
}
