/*
 * Reads and writes single bits of an int, rotates a uint, and turns arrays of unmanaged values
 * into bytes and back in the machine's own byte order. The bit shortcuts all end in Set or
 * GetBitInt.
 */
using System.Runtime.InteropServices;

namespace Quarnvale;

/// <summary>Single bits of whole numbers, at positions taken modulo 32, and raw copies of arrays.</summary>
public static class Bit
{
    /// <summary>
    /// Changes the caller's variable and returns the new value too: from 5, position 1 on gives 7,
    /// position 0 off gives 4.
    /// </summary>
    public static int Set(ref int numReference, int bitPosition, bool value) =>
        numReference = value ? numReference | (1 << bitPosition) : numReference & ~(1 << bitPosition);

    public static int SetOne(ref int numReference, int bitPosition) => Set(ref numReference, bitPosition, true);

    public static int SetZero(ref int numReference, int bitPosition) => Set(ref numReference, bitPosition, false);

    public static bool GetBit(int num, int bitPosition) => GetBitInt(num, bitPosition) == 1;

    /// <summary>
    /// Masked after the shift, because a negative number fills up with ones from the left: -1
    /// &gt;&gt; 31 is still -1, and &amp; 1 makes it 1.
    /// </summary>
    public static int GetBitInt(int num, int bitPosition) => (num >> bitPosition) & 1;

    public static bool IsOne(int num, int bitPosition) => GetBit(num, bitPosition);

    public static bool IsZero(int num, int bitPosition) => !GetBit(num, bitPosition);

    public static uint ShiftRotateLeft(uint number, int shiftN) => BitOperations.RotateLeft(number, shiftN);

    public static uint ShiftRotateRight(uint number, int shiftN) => BitOperations.RotateRight(number, shiftN);

    public static byte[] BufferFromArray<T>(T[] array, uint sizeOfSingleElement) where T : unmanaged
    {
        // A size above T's own leaves zeros at the end; one below it leaves too little room, and
        // the copy throws.
        var buffer = new byte[sizeOfSingleElement * array.Length];
        MemoryMarshal.AsBytes(array.AsSpan()).CopyTo(buffer);
        return buffer;
    }

    public static T[] BufferToArray<T>(byte[] byteArray, uint sizeOfSingleElement) where T : unmanaged
    {
        if (sizeOfSingleElement == 0)
            return [];
        // The length has to be a multiple of the size: 10 bytes at size 4 make two ints, which
        // hold 8 bytes, and the copy throws.
        var array = new T[byteArray.Length / sizeOfSingleElement];
        byteArray.CopyTo(MemoryMarshal.AsBytes(array.AsSpan()));
        return array;
    }
}
