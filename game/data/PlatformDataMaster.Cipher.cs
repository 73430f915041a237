namespace Quarnvale;

public sealed partial class PlatformDataMaster
{
    public static string EncryptCustom(string data, string password) => "";
    public static string DecryptCustom(string cryptedData, string password) => "";
}
