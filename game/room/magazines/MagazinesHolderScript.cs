namespace Quarnvale;

/// <summary>The rack by the toilet. Its magazine is in the rack or in the player's hands.</summary>
public sealed class MagazinesHolderScript : Singleton<MagazinesHolderScript>
{
    public GameObject? readableMagazine;

    protected override void Update()
    {
        if (PlatformMaster.IsInitialized() && readableMagazine!.ActiveSelf == MagazineUiScript.IsEnabled())
            readableMagazine.SetActive(!MagazineUiScript.IsEnabled());
    }
}
