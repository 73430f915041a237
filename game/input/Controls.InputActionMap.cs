/*
 * Holds the keys, mouse elements and gamepad elements that trigger one action for one player,
 * together with the action's current and previous value. Each kind of device has a fixed array and
 * a count, and only the first count entries are bound; the Add and Clear methods keep the two in
 * step. A new map enters its collection from the constructor, and Copy and CopyTo hand bindings on
 * to other maps. Repair brings a stored map back under these rules by rebuilding its arrays
 * through the same Add methods.
 */
namespace Quarnvale;

public sealed partial class Controls
{
    /// <summary>
    /// Binds one action of one player to up to four elements of each kind of device. The first ones of each list are bound, in
    /// the order in which they were added; -1 stands in free places. Public fields are saved.
    /// </summary>
    public sealed partial class InputActionMap
    {
        /// <summary>
        /// Negative in a map that belongs to no player; myPlayer is null then.
        /// </summary>
        public int myPlayerIndex;
        public bool updateIfNotPlaying;
        public bool _mapCanBeRemapped = true;
        public InputAction myGameAction = InputAction._UNDEFINED;
        public InputActionRange myGameActionRange;
        /// <summary>
        /// ResetState moves this value to inputValuePrevious, and PlayerChachedActionStates takes
        /// any value but 0 as held.
        /// </summary>
        public float inputValue;
        public float inputValuePrevious;
        /// <summary>
        /// A new array holds zeros, and 0 is a real member of each element enum (None, LeftButton,
        /// ButtonDown), so the constructor has ClearMaps write -1 into the places.
        /// </summary>
        public KeyboardElement[] keyboardElements = new KeyboardElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
        public int keyboardElementsCount;
        public MouseElement[] mouseElements = new MouseElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
        public int mouseElementsCount;
        public JoystickElement[] joystickElements = new JoystickElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
        public int joystickElementsCount;

        private PlayerExt? _myPlayer;

        // Maps that were read back have none yet.
        private List<KeyboardElement>? elementsListChache_Keyboard;
        private List<MouseElement>? elementsListChache_Mouse;
        private List<JoystickElement>? elementsListChache_Joystick;

        /// <summary>Takes the next free slot of the collection.</summary>
        public InputActionMap(
            int playerIndex, InputAction action, InputActionRange range, PlayerMapCollection? playerMapCollection, bool updateIfNotPlaying)
        {
            myPlayerIndex = playerIndex;
            myGameAction = action;
            myGameActionRange = range;
            this.updateIfNotPlaying = updateIfNotPlaying;
            // Comes before Add, so the collection receives a map whose places are already marked
            // free.
            ClearMaps();
            myPlayerMapCollection = playerMapCollection;
            // Callers don't add the map themselves: Copy and _MappingDefaultGenerate rely on this
            // to fill the target collection.
            playerMapCollection?.Add(this);
        }

        /// <summary>
        /// Set myPlayerIndex before the first call: the player found then is kept, while a lookup
        /// that gave null is tried again.
        /// </summary>
        public PlayerExt? myPlayer => myPlayerIndex < 0 ? null : _myPlayer ??= GetPlayerByIndex(myPlayerIndex);

        public PlayerMapCollection? myPlayerMapCollection { get; }

        /// <summary>
        /// False again after each ResetState; PlayerChachedActionStates.Write copies it into its
        /// tables.
        /// </summary>
        public bool justPressd { get; private set; }

        public bool justReleased { get; private set; }

        /// <returns>False when it is bound already or all places are taken.</returns>
        public bool ElementKeyboard_Add(KeyboardElement elementId) => Add(keyboardElements, ref keyboardElementsCount, elementId);

        /// <inheritdoc cref="ElementKeyboard_Add"/>
        public bool ElementMouse_Add(MouseElement elementId) => Add(mouseElements, ref mouseElementsCount, elementId);

        /// <inheritdoc cref="ElementKeyboard_Add"/>
        public bool ElementJoystick_Add(JoystickElement elementId) => Add(joystickElements, ref joystickElementsCount, elementId);

        public void ElementKeyboard_Clear()
        {
            // The count says what is bound, but the -1 matters too: Bound stops at it even when
            // the count is too high.
            Array.Fill(keyboardElements, (KeyboardElement)(-1));
            keyboardElementsCount = 0;
        }

        public void ElementMouse_Clear()
        {
            Array.Fill(mouseElements, (MouseElement)(-1));
            mouseElementsCount = 0;
        }

        public void ElementJoystick_Clear()
        {
            Array.Fill(joystickElements, (JoystickElement)(-1));
            joystickElementsCount = 0;
        }

        public void ClearMaps()
        {
            ElementKeyboard_Clear();
            ElementMouse_Clear();
            ElementJoystick_Clear();
        }

        /// <summary>Always the same list: use it before asking this map again.</summary>
        public List<KeyboardElement> ElementKeyboard_Get() =>
            Bound(elementsListChache_Keyboard ??= [], keyboardElements, keyboardElementsCount);

        /// <inheritdoc cref="ElementKeyboard_Get"/>
        public List<MouseElement> ElementMouse_Get() => Bound(elementsListChache_Mouse ??= [], mouseElements, mouseElementsCount);

        /// <inheritdoc cref="ElementKeyboard_Get"/>
        public List<JoystickElement> ElementJoystick_Get() =>
            Bound(elementsListChache_Joystick ??= [], joystickElements, joystickElementsCount);

        public bool HasNoElements() => keyboardElementsCount == 0 && mouseElementsCount == 0 && joystickElementsCount == 0;

        public void MapChangeableSet(bool value) => _mapCanBeRemapped = value;

        public bool MapChangeableGet() => _mapCanBeRemapped;

        /// <summary>The copy may be remapped, whatever this one may.</summary>
        public InputActionMap Copy(PlayerMapCollection? newTargetPlayerCollection)
        {
            // The constructor adds the copy to the new collection and leaves _mapCanBeRemapped at
            // its initial true.
            var copy = new InputActionMap(myPlayerIndex, myGameAction, myGameActionRange, newTargetPlayerCollection, updateIfNotPlaying);
            CopyTo(copy, affectKeyboard: true, affectMouse: true, affectJoystick: true);
            return copy;
        }

        /// <summary>
        /// Replaces the bindings of the chosen kinds and leaves the target's player, collection,
        /// remapping flag and input values alone. The whole array is copied, free places included,
        /// so nothing of the old bindings stays behind. The action, the range and
        /// updateIfNotPlaying go over even when all three flags are false.
        /// </summary>
        public void CopyTo(InputActionMap targetMap, bool affectKeyboard, bool affectMouse, bool affectJoystick)
        {
            targetMap.updateIfNotPlaying = updateIfNotPlaying;
            targetMap.myGameAction = myGameAction;
            targetMap.myGameActionRange = myGameActionRange;
            if (affectKeyboard)
            {
                keyboardElements.CopyTo(targetMap.keyboardElements, 0);
                targetMap.keyboardElementsCount = keyboardElementsCount;
            }
            if (affectMouse)
            {
                mouseElements.CopyTo(targetMap.mouseElements, 0);
                targetMap.mouseElementsCount = mouseElementsCount;
            }
            if (affectJoystick)
            {
                joystickElements.CopyTo(targetMap.joystickElements, 0);
                targetMap.joystickElementsCount = joystickElementsCount;
            }
        }

        public void ResetState(bool forcePreviousValueToZero)
        {
            justPressd = false;
            justReleased = false;
            // Has to be read before inputValue is zeroed. With an inputValue of 1, passing false
            // leaves 1 as previous and 0 as current; passing true leaves 0 for both, so no earlier
            // press is remembered.
            inputValuePrevious = forcePreviousValueToZero ? 0 : inputValue;
            inputValue = 0;
        }

        /// <summary>A stored map may hold anything: what can't be bound goes, the rest moves up.</summary>
        internal void Repair()
        {
            // Comes before the lookup of the default map, which is made with this index.
            if (myPlayerIndex is < 0 or >= MAX_PLAYERS_SUPPORTED)
                myPlayerIndex = 0;
            // Null when the player has no default map for the action; an undefined range then
            // becomes positive, and missing kinds stay empty.
            var standard = MapFind_Default(myPlayerIndex, myGameAction);
            if (!Enum.IsDefined(myGameActionRange))
                myGameActionRange = standard?.myGameActionRange ?? InputActionRange.positive;
            // The stored arrays are set aside because ClearMaps writes to the fields. They may be
            // null or have another length, hence the fresh arrays below.
            var (keys, buttons, pad) = (keyboardElements, mouseElements, joystickElements);
            var (keyCount, buttonCount, padCount) = (keyboardElementsCount, mouseElementsCount, joystickElementsCount);
            keyboardElements = new KeyboardElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
            mouseElements = new MouseElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
            joystickElements = new JoystickElement[MAX_INPUTS_PER_MAP_INPUT_KIND];
            ClearMaps();
            // Take copes with a count beyond the array and gives nothing for a negative one. With
            // 5, -1, 5, 7 stored and a count of 4, the -1 fails the range check, Add refuses the
            // second 5, and 5, 7 remain with a count of 2.
            foreach (var key in (keys ?? []).Take(keyCount))
                if (key is >= 0 and < KeyboardElement.Count)
                    ElementKeyboard_Add(key);
            foreach (var button in (buttons ?? []).Take(buttonCount))
                if (button is >= 0 and < MouseElement.Count)
                    ElementMouse_Add(button);
            foreach (var button in (pad ?? []).Take(padCount))
                if (button is >= 0 and < JoystickElement.Count)
                    ElementJoystick_Add(button);
            // Nobody chose to have none of a kind that isn't even there.
            if (keys is null || buttons is null || pad is null)
                standard?.CopyTo(this, affectKeyboard: keys is null, affectMouse: buttons is null, affectJoystick: pad is null);
        }

        private static bool Add<T>(T[] elements, ref int count, T element) where T : struct, Enum
        {
            // Only the first count places are searched, so leftovers behind them can't pass for
            // duplicates. With two elements bound, a new one goes to index 2 and the count becomes
            // 3.
            if (count >= elements.Length || Array.IndexOf(elements, element, 0, count) >= 0)
                return false;
            elements[count++] = element;
            return true;
        }

        private static List<T> Bound<T>(List<T> list, T[] elements, int count) where T : struct, Enum
        {
            // Whoever is still looping over the list from an earlier call gets an exception at his
            // next step.
            list.Clear();
            // An element below 0 is a free place.
            for (var i = 0; i < count && Comparer<T>.Default.Compare(elements[i], default) >= 0; i++)
                list.Add(elements[i]);
            return list;
        }
    }
}
