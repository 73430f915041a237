/*
 * Casts a ray from the player's cursor each frame to see whether it meets this object, and treats
 * a press of menuSelect there as a click. IsMouseOver also stores the point that was hit, which
 * Click then uses for its stars. Each click before the 666th takes forced luck away, and the 666th
 * grants it and starts the count again.
 */
namespace Quarnvale;

/// <summary>Turns clicks on the machine's screen into stars, and every 666th into luck. Switching it off forgets the count.</summary>
public sealed class ScreenColliderController : Component
{
    private const int ClicksForLuck = 666;
    private const int Luck = 3;

    public int playerIndex;

    /// <summary>
    /// Room for two hits, so this object can still be found when one other collider lies on the
    /// ray.
    /// </summary>
    private readonly RayHit[] hits = new RayHit[2];
    private Camera? gameCamera;
    private int clicksCount;
    /// <summary>
    /// RefreshClickCounts puts 666 here. With -1 each click would be lucky, as any number % -1 is
    /// 0.
    /// </summary>
    private int clicksCountLuckValue = -1;
    private bool _mouseOver;
    private Vector3 _mouseOverPosition;

    public void RefreshClickCounts() => (clicksCount, clicksCountLuckValue) = (0, ClicksForLuck);

    public bool IsMouseOver()
    {
        if (!gameCamera.Exists() || !VirtualCursors.IsCursorVisible(playerIndex, true))
            return false;
        var count = Pointing.Cast(gameCamera.ViewportRay(VirtualCursors.CursorPositionPictureGet(playerIndex)), 100, hits);
        for (var i = 0; i < count; i++)
        {
            if (hits[i].Collider.GameObject != GameObject)
                continue;
            _mouseOverPosition = hits[i].Point;
            return true;
        }
        return false;
    }

    protected override void OnEnable() => RefreshClickCounts();

    protected override void Start()
    {
        // Without a game camera IsMouseOver stays false and no click counts.
        if (CameraGame.list.Count > 0)
            gameCamera = CameraGame.list[0].myCamera;
    }

    protected override void Update()
    {
        if (PowerupTriggerAnimController.HasAnimations() || MainMenuScript.IsEnabled())
            return;
        _mouseOver = IsMouseOver();
        if (_mouseOver && Controls.ActionButton_PressedGet(playerIndex, Controls.InputAction.menuSelect, true))
            Click();
    }

    protected override void OnDisable() => RefreshClickCounts();

    private void Click()
    {
        clicksCount++;
        // Clicks 1 to 665 leave a remainder; 666 % 666 is 0.
        var isLucky = clicksCount % clicksCountLuckValue == 0;
        if (isLucky)
        {
            SlotMachineScript.instance!.ForceNextLuck_Add(Luck);
            RefreshClickCounts();
        }
        else
        {
            // Who can't stop in time loses it again.
            SlotMachineScript.instance!.ForceNextLuck_Reset();
        }
        // Most who click here want the reels to turn.
        if (SlotMachineScript.StateGet() == SlotMachineScript.State.idle)
            SlotMachineScript.instance!.leverButtonVisualizer.Nod();
        Spawn.FromPool("Effect Star Screen", _mouseOverPosition, Pool.instance!.Transform);
        CameraGame.Shake(0.5f);
        // The lucky click sounds with 0.4 to 0.6 instead of 0.9 to 1.1.
        Sound.Play("SoundSlotMachineScreenTick", 1, Chance.Range(0.9f, 1.1f) - (isLucky ? 0.5f : 0));
    }
}
