using Layout = Quarnvale.Data.SettingsData.KeyboardLayout;

namespace Quarnvale;

/// <summary>
/// Which sign is printed on which key. Keys arrive by their place on a US board; the player means what is printed on his own.
/// Digits stay digits everywhere, and keys without a sign have the same place on every board.
/// </summary>
public static class KeyboardLayouts
{
    /// <summary>The keys that differ, row by row as on the board.</summary>
    private static readonly Key[] Places =
    [
        Key.Minus, Key.Equal,
        Key.Q, Key.W, Key.E, Key.R, Key.T, Key.Y, Key.U, Key.I, Key.O, Key.P, Key.LeftBracket, Key.RightBracket, Key.Backslash,
        Key.A, Key.S, Key.D, Key.F, Key.G, Key.H, Key.J, Key.K, Key.L, Key.Semicolon, Key.Apostrophe,
        Key.Z, Key.X, Key.C, Key.V, Key.B, Key.N, Key.M, Key.Comma, Key.Period, Key.Slash,
    ];

    /// <summary>What is printed there; a blank for a sign that no element stands for.</summary>
    private static readonly string[] Printed =
    [
        /* QWERTY  */ @"-=" + @"QWERTYUIOP[]\" + @"ASDFGHJKL;'" + @"ZXCVBNM,./",
        /* AZERTY  */ @")=" + @"AZERTYUIOP^$*" + @"QSDFGHJKLM " + @"WXCVBN,;:!",
        /* DVORAK  */ @"[]" + @"',.PYFGCRL/=\" + @"AOEUIDHTNS-" + @";QJKXBMWVZ",
        /* COLEMAK */ @"-=" + @"QWFPGJLUY;[]\" + @"ARSTDHNEIO'" + @"ZXCVBKM,./",
    ];

    private static readonly (char Sign, Controls.KeyboardElement Element)[] Signs =
    [
        ('!',  Controls.KeyboardElement.ExclamationMark),
        ('$',  Controls.KeyboardElement.Dollar),
        ('\'', Controls.KeyboardElement.SingleQuote),
        (')',  Controls.KeyboardElement.CloseParenthesis),
        ('*',  Controls.KeyboardElement.Asterisk),
        (',',  Controls.KeyboardElement.Comma),
        ('-',  Controls.KeyboardElement.Minus),
        ('.',  Controls.KeyboardElement.Dot),
        ('/',  Controls.KeyboardElement.Slash),
        (':',  Controls.KeyboardElement.Colon),
        (';',  Controls.KeyboardElement.Semicolon),
        ('=',  Controls.KeyboardElement.Equals),
        ('[',  Controls.KeyboardElement.OpenBracket),
        ('\\', Controls.KeyboardElement.Backslash),
        (']',  Controls.KeyboardElement.CloseBracket),
        ('^',  Controls.KeyboardElement.Caret),
    ];

    private static readonly Key[][] Keys = Array.ConvertAll(Printed, KeysOf);

    /// <summary><see cref="Key.None"/> for what no key of that board has for itself.</summary>
    public static Key KeyOf(Controls.KeyboardElement element, Layout layout) =>
        element is >= Controls.KeyboardElement.None and < Controls.KeyboardElement.Count
            ? Keys[(uint)layout < (uint)Keys.Length ? (int)layout : 0][(int)element]
            : Key.None;

    private static Key[] KeysOf(string printed)
    {
        var keys = DeviceElements.KeysWithoutLayout();
        for (var i = 0; i < printed.Length; i++)
        {
            var sign = printed[i];
            var element = sign is >= 'A' and <= 'Z'
                ? Controls.KeyboardElement.A + (sign - 'A')
                : Array.Find(Signs, entry => entry.Sign == sign).Element;
            if (element != Controls.KeyboardElement.None)
                keys[(int)element] = Places[i];
        }
        return keys;
    }
}
