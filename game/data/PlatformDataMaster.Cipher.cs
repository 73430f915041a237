namespace Quarnvale;

/// <remarks>
/// The stored form of progress and achievements keeps curious eyes away from what is still to come, no more than that: each
/// letter is mixed with a letter of a key that is made of the password, and mixing twice gives the text back.
/// </remarks>
public sealed partial class PlatformDataMaster
{
    public static string EncryptCustom(string? data, string? password) => Mix(data, password, "Encrypting");

    public static string DecryptCustom(string? cryptedData, string? password) => Mix(cryptedData, password, "Decrypting");

    private static string Mix(string? text, string? password, string what)
    {
        if (string.IsNullOrEmpty(text))
        {
            Log.Warning($"{what} empty data. Returning empty string.");
            return "";
        }
        if (string.IsNullOrEmpty(password))
        {
            Log.Warning($"{what} with empty password. Returning empty string.");
            return "";
        }
        return string.Create(text.Length, (text, key: KeyOf(password)), static (mixed, given) =>
        {
            for (var i = 0; i < mixed.Length; i++)
                mixed[i] = (char)(given.text[i] ^ given.key[i % given.key.Length]);
        });
    }

    private static char[] KeyOf(string password)
    {
        var key = new char[password.Length];
        for (var i = 0; i < key.Length; i++)
            key[i] = (char)(password[(password[i] % key.Length + i) % key.Length] ^ password[i]);
        return key;
    }
}
