namespace Quarnvale;

/// <content>The title, the intro of a run, and every stretch in which the player doesn't walk.</content>
public sealed partial class GameplayMaster
{
    public void IntroPhaseBehaviour() { }

    public void CutscenePhaseBehaviour() { }

    public void IntroFinalization() { }

    public void TutorialPhaseBehaviour() { }
}
