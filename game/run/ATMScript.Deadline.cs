namespace Quarnvale;

/// <content>The long scene between two deadlines.</content>
public sealed partial class ATMScript
{
    public void DebtClearCutsceneStart() { }
}
