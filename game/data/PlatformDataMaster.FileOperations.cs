namespace Quarnvale;

public sealed partial class PlatformDataMaster
{
    /// <summary>
    /// The queue of one kind of file operation. Each waits until it is the first, does its work and keeps its place for the
    /// cooldown, so that a row of saves reaches the disk one by one, about one a second.
    /// </summary>
    private sealed class FileOperations(double cooldown)
    {
        /// <summary>Milliseconds until a waiting operation looks again, and up to 9 more, so that they don't all look at once.</summary>
        private const int OP_MS_DELAY = 100;

        private readonly List<long> booked = [];
        private long operationIDCounter;
        private bool waitsNoMore;

        internal bool AreBooked => booked.Count > 0;

        internal async Task<T> Run<T>(Lazy<T> access, Action? whenDue = null)
        {
            var operationID = OperationRecord();
            try
            {
                while (!OperationCanGo(operationID))
                    await FrameTasks.Delay((OP_MS_DELAY + operationID % 10) / 1000.0);
                whenDue?.Invoke();
                var result = access.Value;
                // Cooldowns end with a whole second.
                if (!waitsNoMore)
                    await FrameTasks.Delay(Math.Ceiling(cooldown));
                return result;
            }
            finally
            {
                // Whatever failed, the next one gets its turn.
                OperationDoneSet(operationID);
            }
        }

        internal void WaitNoMore()
        {
            waitsNoMore = true;
            booked.Clear();
        }

        internal void Reset()
        {
            booked.Clear();
            (operationIDCounter, waitsNoMore) = (0, false);
        }

        private long OperationRecord()
        {
            booked.Add(++operationIDCounter);
            return operationIDCounter;
        }

        private bool OperationCanGo(long operationID) => waitsNoMore || (AreBooked && booked[0] == operationID);

        private void OperationDoneSet(long operationID) => booked.Remove(operationID);
    }
}
