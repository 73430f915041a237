namespace Quarnvale;

/// <remarks>The soft light round a charm: for a while after it was equipped, and always round a sacred one.</remarks>
public sealed partial class PowerupScript
{
    private void GlowsUpdate()
    {
        if (modHolder_OutlineSwitcher.Exists() && myOutline.Exists())
            modHolder_OutlineSwitcher.GameObject.SetActive(!myOutline.Enabled);
        if (glowHolder.Exists() && glowHolder.ActiveSelf)
        {
            Shine(glowTransform!, glowSprites, isVisible: !TerminalScript.IsLoggedIn());
            FadeGlow(glowHolder);
        }
        if (sacredGlowHolder.Exists() && sacredGlowHolder.ActiveSelf)
            Shine(sacredGlowTransform!, sacredGlowSprites, isVisible: !TerminalScript.IsLoggedIn() && !diegeticMenuElement!.isHoveredOld);
    }

    /// <summary>Upright before the player, and breathing.</summary>
    private static void Shine(Transform glow, SpriteRenderer[] sprites, bool isVisible)
    {
        glow.EulerAngles = new(0, CameraGame.firstInstance!.Transform.EulerAngles.Y, 0);
        var strength = 0.1f + 0.06f * Util.AngleSin(360 * Tick.PassedTime);
        foreach (var sprite in sprites)
            sprite.Color = sprite.Color.WithAlpha(strength);
        glow.GameObject.SetActive(isVisible);
    }

    /// <summary>When its time is up, or the player has found the charm.</summary>
    private void FadeGlow(GameObject holder)
    {
        justEquippedGlowTimer -= Tick.Time;
        if (justEquippedGlowTimer > 0 && !diegeticMenuElement!.isHoveredOld)
            return;
        justEquippedGlowTimer = 0;
        var glow = holder.Transform;
        glow.LocalScale *= 1 - Math.Clamp(Tick.Time * 10, 0, 1);
        if (glow.LocalScale.X < 0.1f)
            holder.SetActive(false);
    }
}
