/*
 * Checks what a charm looks like and where its model stands: its place, its colour, its motion,
 * and the changing material and sign of a modified one. The tests change ownership or a modifier,
 * let the game step, and then read the transforms and materials. Stepping matters, because several
 * of these looks are brought up to date as the game runs and not by the call that causes them.
 */
using static Quarnvale.PowerupScript;
using static Quarnvale.PowerupScript.Identifier;

namespace Quarnvale.Tests;

public sealed class CharmLooksTests : IDisposable
{
    private readonly HeadlessGame game = HeadlessGame.Start(new() { Seed = 12345 }).InRoom();

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_nobody_owns_stands_far_away_each_at_its_own_place()
    {
        Assert.Equal(new(0, 0, 37.5f), GetPowerup_Quick(Ankh)!.Transform.Position);
        DrawersScript.instance!.drawerIsUnlocked[0] = true;
        PutInDrawer_Quick(Skeleton_Leg1);
        var bone = GetPowerup_Quick(Skeleton_Leg1)!.Transform;
        // In the drawer the bone hangs under the drawer's transform with a local scale of 1.5.
        Assert.Equal((ItemOrganizerScript.GetDrawerTransform(0), new(1.5f)), (bone.Parent, bone.LocalScale));
    }

    [Fact]
    public void Locked_charms_are_grey_and_secret_ones_black_each_alone()
    {
        var (cat, locked, graft) = (GetPowerup_Quick(LuckyCat)!, GetPowerup_Quick(HorseShoeGold)!, GetPowerup_Quick(_Graft_Apocalypse)!);
        Assert.Equal((Color.White, colorGrayedOut, Color.Black), (ColorOf(cat), ColorOf(locked), ColorOf(graft)));

        // What the player has is no secret any more, even where nothing is unlocked.
        Equip(_Graft_Apocalypse, isInitializationCall: true, putInNotBoughtListIfFull: false);
        // The colour is read after a step. The charm is then white although IsUnlocked still says
        // false, so owning it is enough to lift the black.
        game.Step();
        Assert.Equal((false, Color.White), (IsUnlocked(_Graft_Apocalypse), ColorOf(graft)));
    }

    [Fact]
    public void The_dove_floats_and_wheels_turn_while_other_charms_stand_still()
    {
        var (dove, wheels, cat) = (ModelOf(_999_HolySpirit), ModelOf(_999_OphanimWheels), ModelOf(LuckyCat));
        game.Step();
        // These readings are the start of the measured second. The dove must end above zero and
        // more than 0.01 from its first height, and the wheels must have turned by about 30
        // degrees.
        var (height, turned) = (dove.LocalPosition.Y, wheels.LocalEulerAngles.Y);
        game.Run(seconds: 1);
        Assert.True(dove.LocalPosition.Y > 0 && Math.Abs(dove.LocalPosition.Y - height) > 0.01f);
        Assert.Equal(30, wheels.LocalEulerAngles.Y - turned, 1f);
        Assert.Equal((Vector3.Zero, Vector3.Zero), (cat.LocalPosition, cat.LocalEulerAngles));

        // Takes the model's transform and not the charm's, because the motion is local to the
        // model.
        static Transform ModelOf(Identifier charm) => GetPowerup_Quick(charm)!.meshRenderer!.Transform;
    }

    [Fact]
    public void A_modified_charm_shows_its_plain_look_for_a_fifth_of_the_time()
    {
        var charm = GetPowerup_Quick(LuckyCat)!;
        Equip(LuckyCat, false, false);
        GameplayMaster.instance!.gamePhase = GameplayMaster.GamePhase.preparation;
        // The animation of the equipping has to end first, or it could disturb the count of
        // materials below.
        game.RunUntil(static () => !PowerupTriggerAnimController.HasAnimations());
        GameplayData.Powerup_Modifier_Set(LuckyCat, Modifier.gambler, true);
        var plain = 0;
        for (var i = 0; i < 300; i++)
        {
            game.Step();
            plain += charm.meshRenderer!.Material == charm.materialDefault ? 1 : 0;
        }
        // A fifth of 300 steps is 60, and the range leaves room for where in its cycle the count
        // begins.
        Assert.InRange(plain, 55, 70);
        Assert.True(charm.modEffect_Gambler!.ActiveInHierarchy);

        // Whoever borrows the model gets it in one size, wherever the charm stands, and without the sign.
        var size = charm.GetBoundingBoxSizeNormalized();
        var stage = World.Add(new GameObject("Stage")).Transform;
        charm.MeshSteal(stage, normalizeScale: true, scaleMult: 2);
        game.Step();
        Assert.False(charm.modEffect_Gambler!.ActiveSelf);
        var sides = charm.GetBoundingBoxSize();
        // With a normalised size and a multiplier of 2, the longest side measures 2 whatever the
        // shape of the charm.
        Assert.Equal(2, Math.Max(sides.X, Math.Max(sides.Y, sides.Z)), 0.001);
        // Giving the model back restores its parent and scale. The sign is checked after a step,
        // and the normalised size must equal the one taken before the loan.
        charm.MeshRestore(resetMaterial: true);
        game.Step();
        Assert.Equal((charm.Transform, Vector3.One, true), (charm.meshHolder!.Transform.Parent, charm.meshHolder.Transform.LocalScale, charm.modEffect_Gambler.ActiveSelf));
        Assert.Equal(size, charm.GetBoundingBoxSizeNormalized());
        ThrowAway(LuckyCat, false);
        Assert.False(charm.modEffect_Gambler.ActiveSelf);
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// Reads the material in use at that moment, so the result can change from one step to the
    /// next.
    /// </summary>
    private static Color ColorOf(PowerupScript charm) => charm.meshRenderer!.Material!.Color;
}
